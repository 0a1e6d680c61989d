import type { Sample } from '../samples.ts';

const md = `
A claim goes through **three hands**, and the agent can follow it from the first call.

\`\`\`mermaid
flowchart LR
  accTitle: From the call to the payment
  Call[The client calls] --> Report{Is it covered?}
  Report -->|yes| Expert[An expert looks at it]
  Report -->|no| Letter[A letter explains why]
  Expert --> Payment
\`\`\`

## Who does what

| Step     | Who        | Days |
| -------- | ---------- | ---: |
| Report   | The agent  |    1 |
| Expert   | The office |    5 |
| Payment  | The office |    2 |

> The client hears from us after each step.

\`\`\`mermaid
sequenceDiagram
  accTitle: The agent and the office
  Agent->>Office: Sends the report
  Office-->>Agent: Names the expert
\`\`\`

### In the code

- \`claimId\` names the claim,
- \`state\` tells how far it is:

\`\`\`ts
if (state === 'PAID') close();
\`\`\`
`;

export default [
  {
    title: 'A document with diagrams',
    documents: { claims: { name: 'How a claim is settled', md } },
    properties: { history: { location: { query: { id: 'claims' } } } },
    wide: true,
    knownFaults: { 'landmark-main-is-top-level': 'The showcase around it has a main area too' },
  },
] satisfies Sample[];

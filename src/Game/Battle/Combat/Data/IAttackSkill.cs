namespace Brakkel.Battle.Combat;

/// How a character attacks. Content names the kind.
public partial interface IAttackSkill;

namespace Kavora.Games.G034;

/// <summary>For a game that runs in scripts: the gorilla.</summary>
public sealed class G034_CharacterGorillaAgainst(Animator animator, string state) : CharacterAgainst(animator, state, "GorillaRoarForCSharp");

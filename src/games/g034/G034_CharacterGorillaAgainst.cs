namespace Kavora.Games.G034;

public sealed class G034_CharacterGorillaAgainst(Animator animator, string state) : CharacterAgainst(animator, state, "GorillaRoarForCSharp");

namespace Kavora.Games.G034;

public sealed class G034_CharacterKaijuAgaint(Animator animator, string state) : CharacterAgainst(animator, state, "KaijuRoarForCSharp");

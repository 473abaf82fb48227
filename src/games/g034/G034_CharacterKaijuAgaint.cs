namespace Kavora.Games.G034;

/// <summary>For a game that runs in scripts: the kaiju.</summary>
public sealed class G034_CharacterKaijuAgaint(Animator animator, string state) : CharacterAgainst(animator, state, "KaijuRoarForCSharp");

namespace Kavora.Games.G034;

/// <summary>
/// For a game that runs in scripts: each time an animator enters a state, a character either stays idle or turns on the other with a roar, but
/// never twice in a row.
/// </summary>
public abstract class CharacterAgainst
{
    private const string SET_INTEGER_NAME = "Against";
    private const int ANIM_CLIP_IDEL_INDEX = 0;
    private const int ANIM_CLIP_AGAINST_INDEX = 1;
    private const string Controller = "Controller_G034_Main";

    private readonly int[] _arrAnimationRandomWeights = [0, 0, 0, 0, 0, 0, 1];
    private bool _haveAgainstLastTime;

    /// <param name="roar">A function of the game's controller, which is a script.</param>
    protected CharacterAgainst(Animator animator, string state, string roar) => animator.Entered += entered =>
    {
        if (entered == state)
        {
            OnStateEnter(animator, roar);
        }
    };

    private void OnStateEnter(Animator animator, string roar)
    {
        int drawn = animator.World.Random.Pick(_arrAnimationRandomWeights);
        int clip = _haveAgainstLastTime ? ANIM_CLIP_IDEL_INDEX : drawn;
        _haveAgainstLastTime = false;
        animator.SetInteger(SET_INTEGER_NAME, clip);
        if (clip == ANIM_CLIP_AGAINST_INDEX)
        {
            HotfixManager.Run(Controller, $".{Controller}.{roar}()");
            _haveAgainstLastTime = true;
        }
    }
}

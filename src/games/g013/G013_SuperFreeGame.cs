using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>The free games that a full meter leads to. They are played with the average of the bets that filled it.</summary>
public sealed class G013_SuperFreeGame : G013_SlotFreeGame
{
    private const float OpeningTime = 2;

    private readonly Particles _pSysBeginEffect;

    public G013_SuperFreeGame(Node node, FeatureBoards boards)
        : base(node, boards)
    {
        _pSysBeginEffect = Foam.Surge(node, OpeningTime);
    }

    public override AudioSourceCtrl Music => Hub.soundSystem.Entry(G013_SoundSystem.Music.G013_BGM_SuperBonus);

    public override bool StopsMusic => true;

    /// <summary>Each game begins by itself; only who has come back between them can hurry them.</summary>
    protected override bool TakesPress => HasReturned;

    protected override FreeBoardStyles BoardStyles =>
        FreeBoardStyles.Of(Figure, Hub.soundSystem.Entry(Sound.G013_LSE_SuperBonusIntro), Hub.soundSystem.Entry(Sound.G013_LSE_SuperBonusResult))
            .As(BoardDress.Super, "g013_super");

    protected override void EnterStage()
    {
        base.EnterStage();
        Hub.collectBar.ShowSuperFreeGameCoinBar();
    }

    protected override void LeaveStage()
    {
        base.LeaveStage();
        Hub.collectBar.InitCoinBar();
    }

    /// <summary>The total is counted to the tune of the base game.</summary>
    protected override IEnumerator<Wait> Collect()
    {
        yield return Wait.For(base.Collect());
        Hub.soundSystem.KeepPlaying(G013_SoundSystem.Music.G013_BGM_Main);
    }

    protected override IEnumerator<Wait> BeforeFirstSpin()
    {
        Hub.soundSystem.KeepPlaying(Music);
        Hub.soundSystem.Play(Sound.G013_LSE_SuperBonusOpen);
        _pSysBeginEffect.Play();
        yield return OpeningTime;
        yield return Wait.For(base.BeforeFirstSpin());
    }
}

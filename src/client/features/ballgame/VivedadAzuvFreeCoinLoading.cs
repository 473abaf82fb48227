/*
 * Runs the intro from first frame to exit. The title and music start at once while the game's UI
 * is requested; Adopt then moves the finished game under this screen, and ShowMainGame swaps the
 * title for it. Btn_Close plays the exit, and Leave closes both UIs when the exit has run its
 * length.
 */
namespace Kavora.Client;

/// <summary>The way into the ball game: it shows the title while the game opens, carries the game and closes both in the end.</summary>
public sealed partial class VivedadAzuvFreeCoinLoading
{
    private const uint ClassJpball = (uint)Ts.EnumClientActionRecordClassType.ClassJpball;

    /// <summary>How long the title takes to fade.</summary>
    private const float TitleSeconds = .5f;

    public EasingTimer etWait;
    public AnimatorCtrl ancJpBallGroup;
    public Node canvasGroupRoot;
    public float fShowTitleTime = 1;
    public NightCover imgCoverDark;
    public Image imgTitle;
    public Image imgBG;
    public Node goBgEft;
    public SoundSys_JpBall soundSys_JpBall;
    public EasingScale m_EaseingScale;

    /// <summary>The ground of the free game, then of the premium game.</summary>
    public List<Picture> listSpBG;

    private double _loadingStart;
    private VivedadAzuvFreeCoin? _freeCoin;
    /// <summary>
    /// Set by the first close and not cleared again, so further presses can't restart the exit or
    /// call Leave twice.
    /// </summary>
    private bool _isClosing;

    public void Btn_Close()
    {
        if (_isClosing)
        {
            return;
        }

        _isClosing = true;
        goBgEft.Active = false;
        var animator = ancJpBallGroup.animator!;
        var closing = animator.Clips.Clips.First();
        animator.Enabled = true;
        animator.Play(closing.Name, 0);
        imgCoverDark.Show(0);
        // Darkening takes .2 s and clearing .25 s, together the .45 s of the clip after which
        // Leave runs; change these lengths together.
        imgCoverDark.FadeTo(1, () => imgCoverDark.FadeTo(0, seconds: ClearsFor), DarkensFor);
        etWait.After(closing.Seconds, Leave);
    }

    protected override void OnFirstFrame()
    {
        ActionRecordCenter.SendRecord(ClassJpball, 1);
        ShowLoading();
        // Taken before the request, so that loading time counts towards the title's time.
        _loadingStart = World.Time;
        mUiSystem?.CallUI(UIControl.JACKPOT_BALL, Adopt);
    }

    protected override void OnDestroyed()
    {
        // Undoes the Silence of ShowLoading however the screen is closed.
        LobbyMusic.Resume();
        ActionRecordCenter.SendRecord(ClassJpball, 99);
        base.OnDestroyed();
    }

    private void ShowLoading()
    {
        canvasGroupRoot.Alpha = 1;
        imgCoverDark.Show(1);
        imgCoverDark.FadeTo(0, seconds: .4f);
        imgTitle.Enabled = true;
        LobbyMusic.Silence();
        soundSys_JpBall.PLay(SoundJpBall.BGM_VivedadAzuv_Main);
        if (GameManager.Instance is { Destroyed: false, IsFreeJackBallGame: true })
        {
            imgBG.Picture = listSpBG[1];
            // The premium screen starts at scale zero and grows from .1 to full size in .4 s.
            canvasGroupRoot.Scale = default;
            m_EaseingScale.From(.1f).To(1, .4f);
        }
    }

    private void Adopt()
    {
        _freeCoin = mUiSystem?.GetCurrentUIManager<VivedadAzuvManager>(UIControl.JACKPOT_BALL)?.mFreeCoin;
        if (_freeCoin.Exists())
        {
            _freeCoin.Node.MoveTo(_gamePlace);
            // Set before the show starts, because the game reaches its sounds through this
            // reference.
            _freeCoin.m_Base = this;
            Run(ShowMainGame(_freeCoin));
        }
    }

    private IEnumerator<Wait> ShowMainGame(VivedadAzuvFreeCoin game)
    {
        // The title stands for at least fShowTitleTime: if loading took .3 s, .7 s are left; if it
        // took 1.4 s, the result is negative and one frame is enough.
        float left = fShowTitleTime - (float)(World.Time - _loadingStart);
        yield return left > 0 ? left : Wait.Frame;
        World.Tweens.Fade(imgTitle.Node, 0, TitleSeconds).Eased(Ease.Linear);
        // The game's show runs beside the title's fade, and the holder becomes visible only after
        // the fade's .5 s.
        game.Run(game.StartShow());
        yield return TitleSeconds;
        _gamePlace.Alpha = 1;
        PageKit.TurnAgain(_gamePlace);
    }

    private void Leave()
    {
        if (GameManager.Instance is { Destroyed: false } manager)
        {
            manager.GetStampSystem().CheckPendingStampPack();
        }

        mUiSystem?.CloseUI(UIControl.JACKPOT_BALL);
        mUiSystem?.CloseUI(UIControl.JACKPOT_BALL_LOADING);
        if (LobbyEventManager.Instance is { } lobby)
        {
            lobby.CheckFreeCoinCdAfterPlayJpBall();
        }
    }
}

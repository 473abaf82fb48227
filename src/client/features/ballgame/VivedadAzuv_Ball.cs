using System.Numerics;

namespace Kavora.Client;

/// <summary>A ball with a number: it rests, rolls round the globe on its own way, or is the one that was drawn.</summary>
public sealed partial class VivedadAzuv_Ball
{
    public VivedadAzuvFreeCoin? vivedadAzuvFreeCoin;
    public int iBallCoefficient;
    public int iAnimationRoute;
    public Label txtBallCoefficient;
    public Image imgBall;
    public Animator animatorBall;
    public Animator animatorBallText;
    public Vector2 v2PosOri;

    /// <summary>An ordinary ball's own number.</summary>
    public int m_BallNum;
    public Node rtText_Ani;
    public Node rtBall;

    private const float LeaveSeconds = .15f;

    private bool _isAnimationOver;

    /// <summary>Puts the ball back to rest.</summary>
    public void Init()
    {
        World.Tweens.Kill(imgBall);
        rtBall.Alpha = 1;
        StopAnimators();
        animatorBall.ToRest();
        animatorBallText.ToRest();
        rtBall.Position = v2PosOri;
        rtText_Ani.Position = Vector2.Zero;
        rtText_Ani.Scale = Vector2.One;
    }

    public void ShowStartAni() => Roll("_Start");

    public void ShowLoopAni() => Roll("_Loop");

    /// <summary>Makes this the ball that was drawn. Its number grows with the player's multiplier, its colour does not.</summary>
    public void SetCoefficient(int i, int mul)
    {
        iBallCoefficient = i * mul;
        txtBallCoefficient.Text = FormattableString.Invariant($"X{iBallCoefficient}");
        int kind = Array.IndexOf(Coefficients, i);
        if (kind >= 0 && vivedadAzuvFreeCoin is { Destroyed: false } game)
        {
            imgBall.Picture = game.listSpBall[kind];
            txtBallCoefficient.Look = game.listFontBall[kind];
        }
    }

    public void BallNumInit(decimal mul) => txtBallCoefficient.Text = FormattableString.Invariant($"X{m_BallNum * mul:0}");

    public void SetAnimationFinish(int finish) => _isAnimationOver = finish == 1;

    public bool GetAnimationFinish() => _isAnimationOver;

    public void EnableTextAnimation()
    {
        animatorBallText.Enabled = true;
        animatorBallText.Play(animatorBallText.State, 0);
    }

    public void ShowResultDark()
    {
        if (vivedadAzuvFreeCoin is { Destroyed: false } game)
        {
            game.ShowResultDark();
        }
    }

    /// <summary>Starts both animators on the drawn ball's show.</summary>
    public void ShowResult()
    {
        animatorBall.Enabled = animatorBallText.Enabled = true;
        animatorBall.Play("JpBallResult", 0);
        animatorBallText.Play("JpBallMultiplierResult", 0);
    }

    /// <summary>Fades the ball out of the globe, until it is at rest again.</summary>
    public void Leave() => World.Tweens.Fade(rtBall, 0, LeaveSeconds);

    public void StopAnimators() => animatorBall.Enabled = animatorBallText.Enabled = false;

    protected override void OnCreated()
    {
        animatorBall.Event += Hear;
        Init();
    }

    private void Roll(string ending)
    {
        animatorBall.Enabled = true;
        animatorBall.Play(FormattableString.Invariant($"JpBall_C{iBallCoefficient}_{iAnimationRoute}{ending}"), 0);
    }

    /// <summary>The animations call the ball.</summary>
    private void Hear(string name)
    {
        switch (name)
        {
            case nameof(ShowLoopAni):
                ShowLoopAni();
                break;
            case nameof(EnableTextAnimation):
                EnableTextAnimation();
                break;
            case nameof(ShowResultDark):
                ShowResultDark();
                break;
            case nameof(SetAnimationFinish):
                SetAnimationFinish(1);
                break;
        }
    }
}

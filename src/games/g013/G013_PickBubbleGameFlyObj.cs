/*
 * Runs one bubble of the pick field from its tap to its recycling. OnEnabled gives it a fresh look
 * and speed, OnClickEvent bursts it and reports the pick to the manager, and BubbleClick then
 * plays out the prize. The prize either flies to the win bar or, after the last pick of a special
 * ending, comes out of the field's shell. Both ways end by raising the shown total, and the last
 * pick also sets the flag that the manager's Play waits for.
 */
using System.Numerics;
using Sound = Kavora.Games.G013.G013_SoundSystem.Sound;

namespace Kavora.Games.G013;

/// <summary>A bubble of the pick bonus. It bursts at a tap, and its prize flies to the bar.</summary>
public sealed class G013_PickBubbleGameFlyObj : PickGameFlyObjectBase
{
    private const float BurstTime = .6f;
    private const float FinishTime = .8f;
    private const float HopTime = .1f;
    private const float FlyTime = .3f;

    private static readonly float[] Sizes = [162, 136, 110];

    private readonly G013_PickBubbleGame _field;
    private readonly Label _score;
    private readonly Particles _pSysClickedEffect;

    public G013_PickBubbleGameFlyObj(Node node, G013_PickBubbleGame field)
        : base(node)
    {
        _field = field;
        btnGo = new Node(node, "bubble");
        new RoundButton(btnGo, new Image(btnGo, World.Art["g013/bubble"]) { Hit = true }) { CarriesOn = true }.AddClick(OnClickEvent);
        _pSysClickedEffect = Foam.Burst(node);
        _score = field.AddPrize();
    }

    /// <summary>
    /// Looked up at first use and then kept, so the constructor runs without it.
    /// </summary>
    private G013_GameManager Hub => field ??= FeatureHub.Of<G013_GameManager>(Node);

    /// <summary>The last pick clears the field of all that show no prize, so this one says so first.</summary>
    public override void OnClickEvent()
    {
        isShow = true;
        base.OnClickEvent();
        _pSysClickedEffect.Play();
        Hub.soundSystem.Play(Sound.G013_SE_BubbleBreak);
        Hub.pickBubbleGameManager.CountClickCoin(_field.Pick);
        // Prize and last-pick state are read at the tap and passed as values, so taps on other
        // bubbles during the waits cannot change them.
        Run(BubbleClick(_field.GetShowPickData(), _field.IsLastPick));
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        isShow = false;
        // The screen's orientation is read here, so turning the screen counts only from the next
        // time the bubble is enabled.
        lastPosition = World.Screen.Upright ? 1200 : 820;
        FlySpeed = World.Random.Range(150f, 175f);
        btnGo.SizeDelta = new Vector2(Sizes[World.Random.Range(0, Sizes.Length)]);
        _pSysClickedEffect.Stop(true);
    }

    private IEnumerator<Wait> BubbleClick(string prize, bool isLast)
    {
        if (isLast && Hub.gameData.Picks.SpecialEnd)
        {
            _field.Shell.Appear(Node.WorldPosition);
            yield return BurstTime;
            _field.ShowComment("g013_bonus_finish");
            yield return FinishTime;
            _field.ShowComment(null);
            yield return G013_PickBubbleGame.CommentLeaves;
            yield return Wait.For(_field.Shell.Open(prize));
        }
        else
        {
            _field.ShowPicksLeft();
            yield return Wait.For(BubbleCollectMove(prize, isLast));
            Hub.soundSystem.Play(Sound.G013_SE_GainCoin);
        }

        _field.ShowTotalWin(prize);
        // Or-ing keeps the flag set if another bubble's routine ends later with isLast false. It
        // follows ShowTotalWin, so the manager does not go on before the total is shown.
        Hub.pickBubbleGameManager.bPickGameEnd |= isLast;
        RecycleTrigger();
    }

    private IEnumerator<Wait> BubbleCollectMove(string prize, bool isLast)
    {
        var (text, tweens) = (_score.Node, World.Tweens);
        _score.Text = G013_PickBubbleGame.TextOf(prize);
        _field.MakeRoom(_score, Node.WorldPosition);
        _score.Enabled = true;
        text.Scale = Vector2.Zero;
        tweens.Scale(text, 1, .25f).Eased(Ease.OutBack);
        // The text has grown after .25 s and stands still for the other .35 s. With the hop of .1
        // s and the flight of .3 s the whole move takes 1 s.
        yield return BurstTime;
        if (isLast)
        {
            _field.ShowComment(null);
        }

        tweens.Move(text, text.Position + new Vector2(0, 40), HopTime);
        tweens.Scale(text, G013_PickBubbleGame.PrizeGrows, HopTime);
        yield return HopTime;
        tweens.MoveWorld(text, Hub.barBottomGame.m_unaTotalWin.Node.WorldPosition, FlyTime).Eased(Ease.In);
        tweens.Scale(text, .4f, FlyTime).Eased(Ease.In);
        yield return FlyTime;
        _score.Enabled = false;
    }
}

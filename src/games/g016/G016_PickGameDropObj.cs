/*
 * Makes one coin of the pick game, which comes from a pool and is used again. OnEnabled wipes what
 * the last use left and draws a new size, tilt and speed. A touch takes the next prize through
 * G016_PickGame, reports the pick through G016_PickGameManager, and recycles the coin once the
 * prize has faded.
 */
using System.Numerics;

namespace Kavora.Games.G016;

/// <summary>A falling coin. It bursts at a touch, and its prize rises and fades.</summary>
public sealed class G016_PickGameDropObj : PickGameDropObjectBase
{
    /// <summary>
    /// G016_PickGame.InSight keeps half of this free at either side of the field, so a wider prize
    /// needs a change here only.
    /// </summary>
    public const float PrizeWidth = 220;

    private const float ScoreTime = 1.2f;
    private const float FadeTime = .8f;
    private const float Sway = 14;
    private const int AboveCoins = 5;

    private static readonly float[] Sizes = [168, 132, 112];

    private readonly G016_GameManager _hub;
    private readonly Label _score;
    private readonly Particles _clickedEfx;

    public G016_PickGameDropObj(Node node, SlotTheme theme, G016_GameManager hub)
        : base(node)
    {
        _hub = hub;
        btnGo = new Node(node, "falling-coin");
        new RoundButton(btnGo, new Image(btnGo, World.Art[theme.Own("oban")]) { Hit = true }) { CarriesOn = true }.AddClick(OnClickEvent);
        _clickedEfx = EffectKit.CoinFountain(node, 0, 0, 6, playsAtOnce: false);
        _score = new Label(new Node(node, "score") { SizeDelta = new Vector2(PrizeWidth, 70), Order = AboveCoins }, new TextLook(62, Face.Gold, 11));
    }

    /// <summary>The last pick clears the field of all that show no prize, so this one says so first.</summary>
    public override void OnClickEvent()
    {
        isShow = true;
        base.OnClickEvent();
        // Must follow the base call: ShowPickValue reads the prize at playerPickProgress - 1, so
        // the first pick needs a progress of 1 by now.
        _hub.pickGame.ShowPickValue(_score);
        _hub.pickGameManager.CountClickCoin();
        _hub.soundSys.Play(G016_SoundSystem.Sound.G016_SE_ObanExplosion);
        _clickedEfx.Play();
        _score.Enabled = true;
        _score.Node.Position = Node.ToLocal(_hub.pickGame.InSight(Node.WorldPosition));
        World.Tweens.Shift(_score.Node, new Vector2(0, 70), ScoreTime).Eased(Ease.Linear);
        // The fade ends the coin after .8 seconds, when the rise of 1.2 has covered about 47 of
        // its 70.
        World.Tweens.Fade(_score.Node, 0, FadeTime).Eased(Ease.Linear).OnComplete(RecycleTrigger);
    }

    protected override void OnEnabled()
    {
        base.OnEnabled();
        isShow = _score.Enabled = false;
        // The rise is longer than the fade that recycles the coin, so it is killed before the
        // shift is reset, or it could move the score again.
        World.Tweens.Kill(_score.Node);
        _score.Node.Shift = Vector2.Zero;
        _score.Node.Alpha = 1;
        lastPosition = World.Screen.Upright ? -1120 : -820;
        dropSpeed = World.Random.Range(150f, 190f);
        btnGo.SizeDelta = new Vector2(Sizes[World.Random.Range(0, Sizes.Length)]);
        btnGo.Angle = World.Random.Range(-Sway, Sway);
        _clickedEfx.Stop(true);
    }
}

/*
 * Shows the spins left, the odds and the win frame, where payments add up while a flash marks each
 * one. TrainRespin drives it: it sets the start values, lowers the count as the reels turn and
 * adds a coin's worth once the coin has landed. Words and flashes are picked by index, so their
 * arrays must keep their order. For the grand jackpot the frame moves to a temporary node and
 * returns when the panel has closed.
 */
using System.Globalization;
using System.Numerics;
using static Kavora.Games.G014.G014_GameManager;

namespace Kavora.Games.G014;

/// <summary>What respin and super game share beside the board: the spins that are left, and the frame that gathers the win.</summary>
public sealed class G014_VoltarisUI : Component
{
    /// <summary>
    /// The two styles are indexes into _words; a new style needs its word at the same place there.
    /// </summary>
    public const int TOTAL_WIN_STYLE = 0;
    public const int GRAND_WIN_STYLE = 1;
    /// <summary>
    /// Counted from the smallest jackpot at 0. TrainRespin also looks up the prize by this number.
    /// </summary>
    public const int Grand = 3;

    /// <summary>
    /// Shared by the rolling number and the flash, so that both end together when a coin is paid.
    /// </summary>
    private const float ROLL_WIN_FRAME_TEXT_TIME = .3f;
    private const float WordTime = .3f;
    private const float Width = 520;
    private const float Height = 60;

    /// <summary>The light of an amount, then those of the jackpots.</summary>
    private static readonly uint[] Lights = [0xFFE27A, 0x7DF08A, 0x6CC4FF, 0xD08CFF, 0xFF6A78];

    /// <summary>
    /// The count last shown, never below zero; TrainRespin subtracts one from it at each spin.
    /// </summary>
    public int iCurrentRemainingTimes;

    private readonly G014_GameManager _hub;
    private readonly Node _frame;
    private readonly Node[] _words;
    private readonly OneShot[] _flashes;
    private readonly NumberAnimation_UGUI _winFrameNumberAnim;
    private readonly Label _txtRemainFrame;
    private readonly Label _remainWord;
    private readonly OneShot _roundsFlash;
    private readonly Label _odds;

    internal G014_VoltarisUI(Node node, SlotStage stage, G014_GameManager hub)
        : base(node)
    {
        _hub = hub;
        var rider = node.Box("train", 0, 0, 1, 1).Stands(new Place(2, 492, 174, 100), new Place(206, 276, 174, 100, 1.75f));
        var ride = new Clip("ride", .3f, true, new Track("", Moves.Y, (0, 0), (.15f, 2), (.3f, 0)));
        _ = new Animator(rider.Figure(stage.Theme.Own("gold-train"), 0, 0, 174), new ClipSet("train", ride), "ride");

        (_txtRemainFrame, _remainWord) = Sign(node, new Place(10, 230, 158, 140), new Place(14, 290, 158, 140));
        _roundsFlash = OneShotKit.Flash(_txtRemainFrame.Node.Parent!, 79, 56, 300, 2);
        (_odds, var oddsWord) = Sign(node, new Place(1112, 176, 158, 140), new Place(320, 304, 158, 140, .85f));
        oddsWord.Says("g014_all_prizes");

        _frame = node.Box("win", 0, 0, 1, 1).Stands(new Place(432, 573, Width, Height, .8f), new Place(80, 454, Width, Height, .9f));
        BarKit.Field(_frame, 0, 0, Width, Height);
        // Kind 0 becomes -1, the plain amount, and kinds 1 to 4 become jackpots 0 to 3. A flash is
        // therefore found at its jackpot plus one.
        _flashes = [.. Lights.Select((light, kind) => Flash(stage.Theme, kind - 1, Color.Hex(light)))];
        _words =
        [
            _frame.Text("", 112, Height / 2, new TextLook(26, Edge: 4.5f), fit: 150).Says("g014_express_win").Node,
            _frame.Text(CoinLabels.Adds(Grand), 112, Height / 2, new TextLook(42, Face.Gold, 7), fit: 150).Node,
        ];
        _winFrameNumberAnim = new NumberAnimation_UGUI(_frame.Text("", 342, Height / 2, new TextLook(48, Face.Gold, 8), fit: 280).Node);
    }

    /// <summary>Where paid coins fly to.</summary>
    public Vector2 FlyEnd => _winFrameNumberAnim.Node.WorldPosition;

    /// <summary>
    /// The board hangs on another node, so it is switched here together with the signs and the
    /// frame.
    /// </summary>
    public void Show(bool isSeen) => _hub.voltarisWinSymbolGroup.Node.Active = Node.Active = isSeen;

    /// <summary>Says how often each prize is paid, where that is more than once.</summary>
    public void ShowOdds(int odds)
    {
        _odds.Text = FormattableString.Invariant($"x{odds}");
        // Hides the whole sign, not just the number: odds of 1 show nothing, odds of 2 show "x2".
        _odds.Node.Parent!.Active = odds > 1;
    }

    public void ShowRemainingTimes(int left)
    {
        // Callers may pass a count that has run below zero: -1 shows as 0.
        iCurrentRemainingTimes = Math.Max(0, left);
        _txtRemainFrame.Text = iCurrentRemainingTimes.ToString(CultureInfo.InvariantCulture);
        _txtRemainFrame.Node.Bump();
        // Only exactly one takes the singular; zero reads like the larger counts.
        _remainWord.Says(left != 1 ? "g014_spins_left" : "g014_spin_left");
    }

    public void ShowRemainEffect() => _roundsFlash.Play();

    public void SetWinFrameWord(int rStyle, bool bImmediately)
    {
        foreach (var (style, word) in _words.Index())
        {
            // A fade still under way would go on changing the alpha and undo the value set below.
            World.Tweens.Kill(word);
            if (bImmediately)
            {
                word.Alpha = style == rStyle ? 1 : 0;
            }
            else
            {
                World.Tweens.Fade(word, style == rStyle ? 1 : 0, WordTime);
            }
        }
    }

    public void WinFrameSetMoney(decimal win) => _winFrameNumberAnim.SetNumberImmediately(win, false);

    /// <summary>
    /// Rolls from the number now visible, but adds to the number the last roll was heading for, so
    /// nothing is lost when payments overlap. If the frame shows 40 on its way to 100 and 50 is
    /// added, it rolls from 40 to 150.
    /// </summary>
    public void WinFrameAddMoney(decimal add, float seconds) =>
        _winFrameNumberAnim.SetNumber(
            _winFrameNumberAnim.m_decNowNum, _winFrameNumberAnim.m_decEndNum + add, seconds, bEnabled: true, callback: null, loop: false);

    public void WinFrameAddMoneyByCoin(int rCoinID, decimal add)
    {
        // An amount must give -1 here to reach the first flash; the grand jackpot, 3, reaches the
        // fifth.
        _flashes[JackpotOf(rCoinID) + 1].Play();
        WinFrameAddMoney(add, ROLL_WIN_FRAME_TEXT_TIME);
    }

    public void WinFrameGrandJPWin() => _flashes[^1].Play();

    /// <summary>The win frame stands above the dark, below the board and its treasure.</summary>
    public IEnumerator<Wait> ShowGrandJpWonPanel(decimal prize)
    {
        var above = Node.Parent!.Box("above-boards", 0, 0, 1, 1).Stands(new Place(0, 92, 1280, 720), new Place(46, 640, 720, 1280));
        above.Window = WindowFit.Form;
        _frame.MoveTo(above);
        _hub.panelManager.GrandWon.ShowPrize(prize);
        yield return _hub.panelManager.GrandWon.Answer();
        // Runs on its own, so the caller continues while the panel is still closing.
        Run(HideGrandJpWonPanel(above));
    }

    private IEnumerator<Wait> HideGrandJpWonPanel(Node above)
    {
        yield return _hub.panelManager.GrandWon.Close();
        // The frame goes home before its temporary parent is destroyed, or it would be left
        // hanging on a destroyed node.
        _frame.MoveTo(Node);
        above.Destroy();
    }

    private static (Label Number, Label Word) Sign(Node on, Place wide, Place upright)
    {
        // The texts are centred on x 79, half the width of 158 that the callers pass; another
        // width needs other text positions.
        var sign = on.Box("sign", 0, 0, 1, 1).Stands(wide, upright);
        BarKit.Field(sign, 0, 0, wide.Width, wide.Height);
        return (sign.Text("", 79, 56, new TextLook(76, Face.Gold, 11), fit: 130), sign.Text("", 79, 112, new TextLook(24, Edge: 4), fit: 134));
    }

    /// <summary>The frame glows in the colour of what was paid, whose coin jumps up at both ends; a jackpot's is larger and bears its name.</summary>
    private OneShot Flash(SlotTheme theme, int jackpot, Color light)
    {
        float size = jackpot < 0 ? 70 : 130;
        var flash = _frame.Box("flash", 0, 0, Width, Height);
        _ = new Image(flash.Box("glow", -14, -14, Width + 28, Height + 28), World.Art["slot-kit/win-frame"]) { Color = light, CutScale = .7f };
        // The centres lie a third of the size outside the frame: for a jackpot of size 130 at
        // about -43 and 563, for an amount of size 70 at about -23 and 543.
        foreach (float x in (float[])[-size / 3, Width + size / 3])
        {
            EffectKit.Rays(flash, x, Height / 2, 2.4f * size).Color = light;
            flash.Picture(theme.Own(G014_VoltarisCoin.PictureOf(jackpot)), x - size / 2, (Height - size) / 2, size);
            flash.Text(jackpot < 0 ? "" : CoinLabels.NameOf(jackpot), x, Height / 2, new TextLook(38, Edge: 7), fit: size * .8f);
        }

        return new OneShot(flash, new Clip(
            "flash",
            ROLL_WIN_FRAME_TEXT_TIME,
            false,
            new Track("", Moves.Scale, (0, .95f), (.1f, 1.05f), (ROLL_WIN_FRAME_TEXT_TIME, 1)),
            new Track("", Moves.Alpha, (0, 1), (ROLL_WIN_FRAME_TEXT_TIME * .7f, 1), (ROLL_WIN_FRAME_TEXT_TIME, 0))));
    }
}

/*
 * Switches the scenery to the game being played and keeps the respin's signs up to date. SetGameUI
 * comes first for a game, since it decides whether the signs are seen; SetSpecialGameRound and
 * SetPurses then write into them. The rounds are read from the hub's game data, while the purse
 * figures are handed in by the caller. The multiplier badge is a one-shot of its own on the
 * screen, apart from the signs.
 */
using static Pb.GsProtocol.EnumGameType;

namespace Kavora.Games.G035;

/// <summary>The sky and the signs of each game: the respin's rounds and what lies in its purses, and the badge of what the wheel has multiplied.</summary>
public sealed class G035_UiManager
{
    public const float BadgeTime = 2;

    private readonly SlotStage _stage;
    private readonly G035_GameManager _hub;
    private readonly Node _signs;
    private readonly Label _rounds;
    private readonly Label _purses;
    private readonly Node _treasure;
    private readonly Label _filled;
    private readonly OneShot _badge;
    private readonly Label _odds;

    /// <param name="signs">Where the signs of the respin stand, below the bars.</param>
    public G035_UiManager(SlotStage stage, G035_GameManager hub, Node signs)
    {
        (_stage, _hub, _signs) = (stage, hub, signs);
        // The signs stay hidden until SetGameUI is called with GameTitanex.
        signs.Active = false;
        _rounds = Sign(new Place(326, 111, 270, 44), new Place(8, 506, 290, 46)).TextInside("", new TextLook(28, Edge: 5));
        _purses = Sign(new Place(606, 111, 348, 44), new Place(306, 506, 406, 46)).TextInside("", new TextLook(28, Face.Gold, 5));
        _treasure = signs.Box("treasure", 0, 0, 1, 1).Stands(new Place(1106, 400, 170, 180), new Place(476, 300, 170, 180, 1.15f));
        _treasure.Picture(stage.Theme.Own("purse-fly"), 25, -8, 120);
        BarKit.Field(_treasure, 0, 94, 170, 82);
        _filled = _treasure.Text("", 85, 119, new TextLook(32, Face.Gold, 5));
        _treasure.Text("", 85, 152, new TextLook(20, Edge: 4), fit: 154).Says("g035_fill_all");
        _badge = CaptionKit.Caption(stage.Screen, "g035_all_purses", stage.Theme.Own("purse-fly"), BadgeTime);
        // The label hangs inside the badge's body, so it moves with the caption when that plays.
        _odds = _badge.Node.Child("body")!.Text("", 0, 150, new TextLook(130, Face.Gold, 20));

        Node Sign(Place wide, Place upright) => BarKit.Field(signs, 0, 0, wide.Width, wide.Height).Stands(wide, upright);
    }

    public void SetGameUI(Gs.EnumGameType type)
    {
        // Checked before anything is touched, so an invalid type throws and leaves signs, notice
        // board and stage as they were.
        if (type is not (GameBase or GameFree or GameTitanex))
        {
            throw new ArgumentOutOfRangeException(nameof(type), type, "Invalid game type.");
        }

        _signs.Active = type == GameTitanex;
        _hub.featureBetNoticBoard.Node.Visible = type == GameBase;
        _stage.GoTo(type);
    }

    /// <param name="bAdd">The next round has begun.</param>
    public void SetSpecialGameRound(bool bAdd)
    {
        var (played, granted) = _hub.gameData.RespinRounds;
        // With 2 of 5 rounds played this reads "2 / 5", or "3 / 5" when bAdd counts the round that
        // is just beginning.
        _rounds.Says("g035_round", FormattableString.Invariant($"{played + (bAdd ? 1 : 0)} / {granted}"));
        _rounds.Node.Bump();
    }

    /// <summary>How many cells have a purse, and what these are worth together.</summary>
    public void SetPurses(int filled, int cells, decimal worth)
    {
        _filled.Text = FormattableString.Invariant($"{filled} / {cells}");
        _treasure.Bump(1.12f);
        // N0 drops the decimals and groups by thousands whatever the device's culture: 12345 reads
        // "12,345".
        _purses.Says("g035_in_purses", FormattableString.Invariant($"{worth:N0}"));
        _purses.Node.Bump(1.15f);
    }

    public void ShowWheelGameXOdds(uint iXOddsIndex)
    {
        // The value is written as the multiplier itself, not looked up by index: 5 gives "X5". It
        // is set before the badge plays, so an older number is not seen.
        _odds.Text = FormattableString.Invariant($"X{iXOddsIndex}");
        _badge.Play();
    }
}

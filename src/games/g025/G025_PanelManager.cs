/*
 * Switches the screen between the base game and the free games, and lights the lanterns on the
 * notice boards. The constructor builds the free sign, hidden at first, and hangs lanterns on it
 * and on the sign of the wheel. ChangeFreeView and ResetBaseViewFromFree, called as free games
 * enter and leave the stage, both go through ShowView, which changes sign, side pictures,
 * jackpots, reels and meters together.
 */
using System.Numerics;

namespace Kavora.Games.G025;

/// <summary>What stands round the six rows, the lanterns of the notice boards, and the change between the two sets of reels.</summary>
public sealed class G025_PanelManager
{
    /// <summary>
    /// Scale of the meters over the six rows; over the base set they stand at 1.
    /// </summary>
    private const float FreeMeterSize = .62f;

    private static readonly ClipSet Swinging = new("lantern", new Clip("swing", .8f, true, new Track("", Moves.Angle, (0, -16), (.4f, 16), (.8f, -16))));

    private readonly Node _fgWheelFrameGroup;
    private readonly Label _name;
    private readonly Node[] _lanterns;

    public G025_PanelManager(Node screen, G025_GameManager hub)
    {
        // Set before the lanterns are made, as AddLanterns takes the theme from it.
        Hub = hub;
        var theme = hub.Stage.Theme;
        _fgWheelFrameGroup = new Node(screen, "free-stage") { Active = false }.Fill();
        var sign = new Node(_fgWheelFrameGroup, "sign").Stands(new Place(14, 140, 300, 190, .8f), new Place(210, 130, 300, 190));
        _ = JackpotKit.Above(sign);
        sign.Bar("kit/row-nineslice", 0, 0, 300, 190);
        _name = sign.Text("", 150, 46, new TextLook(38, Face.Gold, 6), fit: 266);
        sign.Picture(theme.Own("plus-gem"), 18, 86, 76);
        sign.Paragraph("", 100, 80, 186, 90, new TextLook(28, Edge: 4), Align.Middle).Says("g025_one_more");
        _lanterns = [AddLanterns(sign, 300), AddLanterns(hub.Stage.HouseOf(SlotStage.Wheel).Sign(), 274)];
    }

    private G025_GameManager Hub { get; }

    /// <summary>Lanterns swing and shine on the notice board that is seen.</summary>
    public bool SuperNoticeBoardFx
    {
        get => _lanterns[0].Active;
        set => _lanterns[0].Active = _lanterns[1].Active = value;
    }

    /// <param name="title">Key of the games' name.</param>
    public void ChangeFreeView(string title)
    {
        // The name is set before the sign appears, so the last title is not seen.
        _name.Says(title);
        ShowView(isFree: true);
    }

    public void ResetBaseViewFromFree() => ShowView(isFree: false);

    private Node AddLanterns(Node sign, float width)
    {
        const float Size = 64;
        var lanterns = new Node(sign, "lanterns") { Active = false }.Fill();
        // One lantern near either end: x 14 and 286 on the sign of 300, 14 and 260 on the wheel's
        // of 274.
        foreach (float x in (float[])[14, width - 14])
        {
            EffectKit.WinBeams(lanterns, x, 0, 190, .55f);
            // The picture is centred on x and turns about the middle of its top edge, so it swings
            // as if hung there.
            var lantern = lanterns.Picture(Hub.Stage.Theme.Own("lamp-on"), x - Size / 2, -Size * .6f, Size).Node.TurnAbout(Size / 2, 0);
            _ = new Animator(lantern, Swinging, "swing");
        }

        EffectKit.Sparks(lanterns.Box("sparks", width / 2, 0, 0, 0), 24, new Vector2(20, 46), new Vector2(40, 140), new Vector2(width, 10));
        return lanterns;
    }

    private void ShowView(bool isFree)
    {
        // Lanterns go out at either change and have to be lit again afterwards.
        SuperNoticeBoardFx = false;
        _fgWheelFrameGroup.Active = isFree;
        Hub.Stage.Beside.Visible = Hub.JPGroup.Visible = !isFree;
        // The reels change before the meters are placed, because winSymbolAniSystem gives the set
        // in use. The other way round, the meters would stand over the reels being left.
        Hub.mainGame.Use(isFree ? Hub.FreeSet : Hub.BaseSet);
        Hub.TNTmanager.StandOver(Hub.winSymbolAniSystem, isFree ? FreeMeterSize : 1);
    }
}

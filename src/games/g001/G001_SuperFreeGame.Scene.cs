/*
 * Builds one set of super free reels, for the reel and row counts it is given, and ties its spin
 * steps to a SpinLoop. The loop gets callbacks that read the hub when they run, so building starts
 * no spin. The reels hang under the given node, while the pig signs hang under the separate signs
 * node and have to be cleared on their own.
 */
using System.Numerics;

namespace Kavora.Games.G001;

public sealed partial class G001_SuperFreeGame
{
    private const int MostRows = 4;

    public G001_SuperFreeGame(Node node, Node signs, SlotTheme theme, G001_GameManager hub, int reels, int rows)
        : base(node)
    {
        g001gm = hub;
        _loop = new SpinLoop(node)
        {
            GoesOn = () => GoesOn,
            StopTiming = MakeStopTiming,
            ShowResult = ShowResult,
            EndSpin = CountWin,
            Offered = () => hub.soundSys.KeepPlaying(G001_SoundSystem.Music.BGM_Pelloran_FreeGames),
            Begins = SpinBegins,
            Turns = ReelsTurn,
        };
        node.Fill();

        // What stands round the reels fits those of three rows, so a fourth row leaves them as wide.
        var low = new ReelForm(reels, G001_SlotMainGame.Rows, jackpotReel: false, upright: false);
        // Each reel gets its visible rows plus the hidden faces: three rows make 7 faces, four
        // make 8. Rows later subtracts the same constant.
        var view = ReelKit.Reels(node, theme, reels, rows, rows + HiddenFaces, cellWidth: low.CellWidth);
        reelMgr = ReelBuilder.PlainReels(view);
        // The scale follows the cell height: cells 90 high against 120 in the three-row form would
        // give .75. The win presentation gets the same factor, so its figures match the symbols.
        reelData = reelMgr.m_vecReel[0].m_reelData;

        // The pictures are the main reels', whose rows are higher.
        float size = view.Wide.CellHeight / low.CellHeight;
        foreach (var face in view.Faces.SelectMany(reel => reel))
        {
            face.Symbol.Node.Scale = new Vector2(size);
        }

        winSymManager = new G001_SuperFreeWinSymManager(new Node(node, "wins"), view, hub, size);
        G001_SlotFreeGame.EachPigSign(signs, theme, MostRows).Coins.Text = hub.gameData.EachPigText;
        addPigMgr = new G001_AddPigMgr(new Node(signs, "added-pigs").Fill(), theme, view, hub.soundSys);
    }
}

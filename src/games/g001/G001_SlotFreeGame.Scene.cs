/*
 * Builds the free game on a node that fills the screen, with a sign for what each pig pays and a
 * timer on the game's own node.
 */
namespace Kavora.Games.G001;

public sealed partial class G001_SlotFreeGame
{
    /// <summary>In the free game what each pig pays stands where the meter was.</summary>
    public static G001_SlotFreeGame Build(Node screen, SlotTheme theme)
    {
        var game = new G001_SlotFreeGame(new Node(screen, "free-game").Fill());
        var sign = game.Node.Box("each-pig", 0, 0, 1, 1).Stands(new Place(440, 106, 400, 46), new Place(130, 512, 400, 46));
        game.goFreeShowEachPigWin = sign;
        var field = BarKit.Field(sign, 0, 0, 400, 46);
        field.Text("", 204, 23, new TextLook(22, Edge: 4), Align.Right, 180).Says("g001_each_pig");
        // Stays empty until EnterStage writes the amount; right and left alignment keep the
        // caption and number apart.
        game.txtFreeShowEachPigWinNum = field.Text("", 216, 23, new TextLook(30, Face.Gold, 5), Align.Left, 170);
        sign.Picture(theme.Own("pig"), -34, -14, 72);
        game.etWait = new EasingTimer(game.Node);
        return game;
    }
}

/*
 * Fills the fields for the feature boards and the passage while the scene is built, each board
 * with its style and the sound that belongs to it.
 */
using Sound = Kavora.Games.G008.G008_SoundSystem.Sound;

namespace Kavora.Games.G008;

public sealed partial class G008_UICtrl
{
    private readonly SlotStage _stage;

    public G008_UICtrl(Node node, SlotStage stage, G008_GameManager hub)
        : base(node)
    {
        _stage = stage;
        var boards = new FeatureBoards(node, stage.Theme, hub);
        enterFGBoard = boards.Add("free", BoardStyle.FreeGames("frog-king"), Sound.FGEnterBoard);
        // Shares its sound with the entry board, so a change to FGEnterBoard is heard on both.
        extraFGBoard = boards.Add("more-free", BoardStyle.MoreGames("frog-king"), Sound.FGEnterBoard);
        FGResultBoard = boards.Add("free-result", BoardStyle.FreeTotal("frog-king"), Sound.FGResultBoard);
        enterVTXBoard = boards.Add("respin", BoardStyle.Start("frog-king", "g008_respin", "g008_respin_start"), Sound.VTXEnterBoard);
        VTXResultBoard = boards.Add("respin-result", BoardStyle.Win("frog-king", "g008_respin_win"), Sound.VTXResultBoard);
        // One passage serves both directions: Intro plays it on the way in and Collect on the way
        // out.
        VTXTrans = stage.PassageTo(SlotStage.Respin);
    }
}

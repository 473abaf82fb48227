/*
 * Passes the score table of a spin reply to the cells, except when the reply is the wheel's, and
 * tells the base class which games have suspense and which reel to focus on.
 */
namespace Kavora.Games.G039;

/// <summary>Knows the machine's own record, and gives the cells their results.</summary>
public sealed class G039_Network(Node node, G039_GameManager hub) : FeatureNetwork(node)
{
    private const int ScattersForSuspense = 2;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        if (response.CurrGame != Gs.EnumGameType.GameWheel)
        {
            hub.cells.SetResults(response.CurrReelScreenScoreTable, hidden: 0);
        }
    }

    protected override bool HasSuspense(Gs.EnumGameType game) => game != Gs.EnumGameType.GameWheel;

    /// <summary>
    /// Gives -1 while there is no score table.
    /// </summary>
    protected override int FocusReel(Gs.ReelScreenTable screen) =>
        hub.gameData.currentScreenScoreTable?.FocusAfter(G039_GameManager.SYMBOL_ID_C1, ScattersForSuspense, G039_GameManager.Side, above: 0) ?? -1;
}

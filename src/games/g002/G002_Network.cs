/*
 * Hands each spin reply to the reels, notes for which reels the lantern sound still applies, and
 * sends the player's picks. SendSpinRequestForJp goes through a static delegate that can be
 * replaced; by default it sends through the scene's current G002_GameManager.
 */
namespace Kavora.Games.G002;

/// <summary>Takes the machine's own record from the replies, and sends the coins that the player touches.</summary>
public sealed class G002_Network(Node node) : FeatureNetwork(node)
{
    /// <summary>Sends touched coins, counted from 1.</summary>
    public static Action<int[]> SendSpinRequestForJpTs { get; set; } = coins =>
        G002_GameManager.Instance.gameNetwork.SendStep(request => request.QuivanneJpInputInfo = new Gs.QuivanneJPGameInputInfo { Pos = { coins } });

    public G002_GameManager G002GameMgr => (G002_GameManager)slotGameManager;

    protected override G002_GameManager Hub => G002GameMgr;

    public void SendSpinRequestForJp(IEnumerable<int> coins) => SendSpinRequestForJpTs([.. coins]);

    protected override bool HasSuspense(Gs.EnumGameType game) => false;

    protected override void GiveResults(Gs.APISpinResponse response)
    {
        Hub.reelMgr.SetResults(response.CurrReelScreenTable);
        bool goesOn = true;
        for (int reel = 0; reel < Hub.reelMgr.Count; reel++)
        {
            var seen = response.CurrReelScreenTable.Screens[reel].Symbols.Skip(G002_SlotMainGame.FirstVisibleFace).Take(G002_SlotMainGame.VisibleRows);
            // Once a reel breaks the chain, all later ones stay false, and a wild counts only from
            // the second reel on. Lantern, wild, neither, lantern gives true, true, false, false.
            goesOn &= seen.Any(symbol => symbol.Id == G002_SlotMainGame.Scatter || reel > 0 && symbol.Id == G002_SlotMainGame.Wild);
            Hub.m_vecScatterPlaySound[reel] = goesOn;
        }
    }
}

/*
 * Compares the bar with the amount it holds on each frame and rewrites the label only when the two
 * differ. The sign is seen only while free games run and the hub's sign of remaining spins is
 * active; otherwise the amount falls back to 0.
 */
using System.Globalization;

namespace Kavora.Games.G007;

/// <summary>In free games and super free games the bar counts the whole total anew with each win. This sign holds it meanwhile.</summary>
internal sealed class WonSoFarSign : Component
{
    private readonly G007_GameManager _hub;
    private readonly Node _sign;
    private readonly Label _amount;
    private decimal _shown;

    public WonSoFarSign(Node node, G007_GameManager hub)
        : base(node)
    {
        _hub = hub;
        _sign = node.Box("sign", 0, 0, 1, 1).Stands(new Place(848, 114, 290, 40, .9f), new Place(215, 474, 290, 40));
        BarKit.Field(_sign, 0, 0, 290, 40);
        _sign.Text("", 58, 20, new TextLook(22, Edge: 4.5f), fit: 84).Says("g007_won_so_far");
        _amount = _sign.Text("0", 192, 20, new TextLook(28, Face.Gold, 5), fit: 168);
        _sign.Active = false;
    }

    protected override void OnFrame()
    {
        var bar = _hub.barBottomGame;
        bool areGamesPlayed = _hub.bInFreeGame && _hub.FreeSpinsRemaining.Active;
        _sign.Active = areGamesPlayed;
        // While m_unaTotalWin is enabled the held amount stays. Otherwise it can only grow: with
        // 500 held, a bar at 120 leaves 500, and a bar at 800 makes it 800.
        decimal won = !areGamesPlayed ? 0 : bar.m_unaTotalWin.Enabled ? _shown : Math.Max(_shown, bar.GetBotBarCurrentMoney());
        if (won == _shown)
        {
            return;
        }

        _shown = won;
        _amount.Text = won.ToString("N0", CultureInfo.InvariantCulture);
        if (won > 0)
        {
            _amount.Node.Bump(1.2f);
        }
    }
}

/*
 * Answers questions about the running game from its live objects, and opens screens by name. It
 * keeps no state beyond two fixed tables: the properties read the managers anew, often through
 * Game, Scene and Display, so two reads in a row may differ. Where no machine runs, those that
 * need one give null, false or a fallback. An unknown screen name makes Find throw, and Open and
 * IsOpen with it.
 */
using System.Globalization;
using static Kavora.Client.SlotStateBase;

namespace Kavora.Client;

/// <summary>The running game as a player sees it.</summary>
internal sealed class ClientView : IClientView
{
    /// <summary>Boards that lead to one another have one owner.</summary>
    private static readonly Dictionary<string, string> OwnerOf = new()
    {
        ["VivedadAzuv"] = "FreeCoinCollection",
        ["Trinomen"] = "FreeCoinCollection",
        ["CoinCollectPanel"] = "FreeCoinCollection",
        ["Facebook"] = "SettingPanel",
        ["AccountDeletePanel"] = "SettingPanel",
    };

    /// <summary>Questions that any board may ask, and errors.</summary>
    private static readonly string[] Guests = ["Store", "BenefitWindow", "OopsNetwork", "OopsPurchase", "Notice"];

    /// <summary>
    /// An unfinished curtain outranks the scene. The scene's state alone is not enough either: the
    /// lobby's bar or the machine must exist too.
    /// </summary>
    public ClientPlace Place => !CurtainController.FinishPlaying ? ClientPlace.Underway : Scene switch
    {
        SCENE_STATE.GAME_LOBBY when BarTopLobby.Instance is not null => ClientPlace.Lobby,
        SCENE_STATE.MAIN_GAME when Game is not null => ClientPlace.Machine,
        _ => ClientPlace.Underway,
    };

    public string State
    {
        get
        {
            var text = new System.Text.StringBuilder().Append(Scene);
            if (Game is { } game)
            {
                var bar = game.slotGameManager.barBottomGame;
                text.Append(' ').Append(game.slotStateBase.m_slotState).Append(" (")
                    .Append(bar.m_SpinBtnType).Append("), win ").Append(bar.m_unaTotalWin.m_txtNum.Text);
                text.Append(", reply ").Append(SlotTransport.Replies).Append(game.slotGameManager.FeatureStep);
            }

            // Line breaks become blanks, so the popups stay on one line.
            string popups = PopupLayers.Describe().TrimEnd().Replace('\n', ' ');
            return text.Append(", coins ").Append(Display?.Text).Append(popups.Length > 0 ? ", open: " : "").Append(popups).ToString();
        }
    }

    public string Player => PlayerData.Instance.UserId;

    public decimal Coins => PlayerData.Instance.MoneyNum;

    /// <summary>
    /// Parses the label, not the balance: "1,234,500" gives 1234500, and a missing label or a text
    /// such as "1.2M" gives null.
    /// </summary>
    public decimal? ShownCoins => decimal.TryParse(Display?.Text, NumberStyles.Number, CultureInfo.InvariantCulture, out decimal shown) ? shown : null;

    public decimal CoinsSetOut => CoinCollectSystem.SetOut;

    public decimal Bet => Game?.slotGameManager.barBottomGame.GetCurrentBet() ?? SlotBets.Selected;

    public bool IsAtRest => Game is { } game
        && game.slotStateBase.m_slotState == SlotGameState.WaitSpin
        && game.slotGameManager.barBottomGame is { m_SpinBtnType: SpinBtnState.WaitSpin, m_bIsAutoSpin: false };

    public bool HasPopup => PopupLayers.Last is not null;

    public IEnumerable<string> Boards
    {
        get
        {
            // Guests are dropped by label before owners are looked up: "Trinomen", "Store" and
            // "CoinCollectPanel" leave one "FreeCoinCollection". A label without an entry is its
            // own owner. The query runs when the caller enumerates it.
            var owners = PopupLayers.Shown.Select(static popup => popup.SystemLabel).Except(Guests)
                .Select(static label => OwnerOf.GetValueOrDefault(label, label)).Distinct();
            if (BarTopGame.Instance?.m_LevelUp is { Destroyed: false, Enabled: true })
            {
                owners = owners.Prepend(nameof(LevelUp));
            }

            return RunningGame.IsGreatWinSeen ? owners.Prepend("GreatWin") : owners;
        }
    }

    /// <summary>
    /// Wider than IsAtRest, as it also takes WaitFreePlaying and the button states up to
    /// OnlySpinCanShowAuto. That comparison hangs on the order of the enum's members, so a new
    /// state must be put in on the right side.
    /// </summary>
    public Button? Spin => Game is { bSpinClicked: false } game
        && game.slotStateBase.m_slotState is SlotGameState.WaitSpin or SlotGameState.WaitFreePlaying
        && game.slotGameManager.barBottomGame is { m_SpinBtnType: <= SpinBtnState.OnlySpinCanShowAuto, m_bIsAutoSpin: false } bar ? bar.m_btnSpin : null;

    public Button? Home => Game?.slotGameManager.barTopGame.m_btnHome;

    private static SCENE_STATE? Scene => GameManager.Instance?.State;

    private static ISlotMainGameBase? Game => RunningGame.Machine;

    /// <summary>The label of the coins.</summary>
    private static Label? Display =>
        Game is { } game ? game.slotGameManager.barTopGame.m_unaUserCoinNum.m_txtNum : BarTopLobby.Instance?.m_unaUserCoinNum.m_txtNum;

    /// <summary>
    /// Null means an unlocked machine or no tile of that name in the tree, so it does not prove
    /// that a machine is open.
    /// </summary>
    public int? LockOf(string machine) =>
        App.World.Root.FindAll<MachineTile>().Find(tile => tile.Node.Name == machine) is { IsLocked: true } tile ? tile.Machine.LimitedLevel : null;

    public void Open(string screen) => UIControlSystem.Current!.CallUI(Find(screen));

    public bool IsOpen(string screen) => UIControlSystem.Current!.GetCurrentUIManager(Find(screen))?.PopupInfo?.SceneObject.Exists() ?? false;

    /// <summary>
    /// TryParse also accepts digits, even a number that no member has, which IsDefined then
    /// refuses. Skip(1) keeps NONE out of the message as long as it has the lowest value.
    /// </summary>
    private static UIControl Find(string screen) =>
        Enum.TryParse(screen, false, out UIControl found) && found != UIControl.NONE && Enum.IsDefined(found)
            ? found
            : throw new ArgumentException($"no screen is called {screen}; there are {string.Join(' ', Enum.GetNames<UIControl>().Skip(1))}");
}

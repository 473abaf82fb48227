/*
 * Shows a machine's top bar over its scenery, with sample money and experience. The constructor
 * prepares content and player through LobbyStage and then places the bar; the first frame fills it
 * and opens what the text given asks for.
 */
namespace Kavora.Client;

/// <summary>A machine's top bar with everything on it open at once.</summary>
public sealed class GameBarSample : Component
{
    private readonly BarTopGame _bar;
    private readonly string _show;

    public GameBarSample(Node node, string show)
        : base(node)
    {
        // Comes first, so that content, sounds and player data exist before theme, scenery and bar
        // are built.
        LobbyStage.SetUp(World);
        _show = show;
        node.Fill();
        var theme = new SlotTheme(World, "g001");
        SceneryKit.Scenery(node, theme, 3);
        _bar = GameTopBar.Place(node, theme, "Machine_001");
    }

    protected override void OnFirstFrame()
    {
        _bar.SetUserMoney(12_345_678);
        _bar.SetUserExpImmediately(640, 1000, 48);
        // A step from level 48, set above, to 49. It is played in the default case alone, where
        // "big" gives the big kind and other texts the normal one.
        var update = new Gs.PlayerUpdInfo
        {
            CurrLv = 49,
            CurrLvNowExp = "120",
            CurrLvMaxExp = "1100",
            LvUpType = _show == "big" ? Gs.EnumLevelUpType.LvupBig : Gs.EnumLevelUpType.LvupNormal,
            CurrLvReward = new Gs.PlayerLevelReward { LvUpCoins = 2_500_000, LvUpVipPoints = 20 },
            LvUpJpballBonus = "4",
            BetLength = 3,
            MapBetValue = { [3] = 150_000 },
        };
        switch (_show)
        {
            case "menu":
                _bar.Btn_System();
                _bar.Btn_UserLevel();
                break;
            case "machine":
                NewMachineHint.Instance!.iGameID = 7;
                NewMachineHint.Instance.ShowNewMachineHint();
                break;
            default:
                _bar.SetUserExp(update);
                break;
        }
    }
}

using static Kavora.Games.G010.G010_GameManager;

namespace Kavora.Games.G010;

/// <summary>What happens on the visible cells: wins, symbols that land or have won a feature, and coins that fly to the meter.</summary>
public sealed class G010_WinSymbolSystem : SlotWinSymbols
{
    private const float StepTime = 2.5f;
    private const float FlightTime = .5f;
    private const float FliesAfter = .5f;

    private readonly G010_GameManager _hub;
    private readonly HowlingWolf[] _howlingWolves;

    internal G010_WinSymbolSystem(Node node, SlotStage stage, G010_GameManager hub)
        : base(node, stage.View, hub, StepTime)
    {
        _hub = hub;
        stage.Theme.Teach(Wild, HowlingWolf.Motion);
        var (layer, front) = (stage.View.NewLayer("wolves"), stage.View.NewLayer("odds"));
        _howlingWolves = [.. Cells.Select(cell => new HowlingWolf(layer, front, stage, cell.Reel, cell.Row))];
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        SfgWildAniStop();
    }

    /// <summary>Every wolf shows its multiplier until the next spin; false when none is seen.</summary>
    public bool ShowSfgWildAni()
    {
        var wolves = FacesOf(symbol => symbol == Wild);
        wolves.ForEach(wolf => _howlingWolves[wolf.Place].Show(OddsOf(wolf.Face)));
        return wolves.Count > 0;
    }

    public void SfgWildAniStop() => Array.ForEach(_howlingWolves, static wolf => wolf.Hide());

    public bool ShowCoinCollectAni() => _hub.meterBar.Send(_hub.flights, Fire(_hub.Labels.IsCoin), FlightTime, FliesAfter);

    /// <summary>A scatter decides how a landing reel sounds, then a coin.</summary>
    internal void Land(int reel)
    {
        var landed = Land(reel, symbol => symbol == Scatter || _hub.Labels.IsCoin(symbol));
        PlayLanding(landed, _hub.soundSystem.Entry(G010_SoundSystem.SE.G010_SE_C1Stop), _hub.soundSystem.Entry(G010_SoundSystem.SE.G010_SE_C2Stop));
    }

    private string OddsOf(Text_ReelFace wolf)
    {
        string odds = SymbolInfo.Read(wolf.sExtraInfo).Text("WayOdds");
        if (odds.Length == 0)
        {
            World.Log.Error("<color=red>WLID 倍數為空，請檢查</color>", this);
        }

        return odds;
    }

    protected override bool IsAlive(Gs.SymbolPoint cell) => !_hub.bInSuperFreeGame || SymbolAt(cell.X, cell.Y) != Wild;
}

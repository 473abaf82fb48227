using System.Numerics;
using Sound = Kavora.Games.G041.G041_SoundSystem.Sound;

namespace Kavora.Games.G041;

/// <summary>The four panels of the bet, and the large one that takes their place in free games.</summary>
public sealed class G041_WildPanelManager : IMachinePart
{
    private readonly G041_GameManager _hub;
    private readonly Node _group;
    private readonly G041_WildPanel[] _panels;
    private readonly G041_WildPanel _prize;

    public G041_WildPanelManager(Node on, G041_GameManager hub)
    {
        _hub = hub;
        _group = new Node(on, "panels").Fill();
        _panels = [.. Enumerable.Range(0, Colours.Green).Select(i => new G041_WildPanel(
            new Node(_group, "panel").Stands(new Place(84 + i % 2 * 70, 176 + i * 118, 0, 0, .92f), new Place(176 + i * 152, 360, 0, 0)), hub, i + 1))];
        var prize = new Node(on, "prize-panel") { Active = false }.Stands(new Place(119, 340, 0, 0, 1.45f), new Place(360, 290, 0, 0, 2));
        EffectKit.Rays(prize, 0, 0, 300, .7f);
        _prize = new G041_WildPanel(prize, hub, Colours.Gold);
    }

    private G041_GameData Data => _hub.gameData;

    /// <summary>In free games there is only one.</summary>
    public G041_WildPanel Of(int colour) => _prize.Node.Active ? _prize : _panels[colour - 1];

    public void FollowBet(decimal bet, bool isFirst) => UpdateState(_hub.barBottomGame.m_vecBetRange.IndexOf(bet));

    /// <summary>Shows what waits at a place of the bar's bets.</summary>
    public void UpdateState(int rBetRangeIndex)
    {
        var counts = Data.Progress.SaveCollectSymbolMap.BetLvMap.GetValueOrDefault(rBetRangeIndex + 1);
        foreach (int colour in Colours.Lanterns)
        {
            _panels[colour - 1].Paint(colour);
            _panels[colour - 1].Count = counts?.SymbolIdMap.GetValueOrDefault(colour + Colours.ToWisp) ?? 0;
        }
    }

    /// <summary>The forecast points at one of the three coloured panels after another.</summary>
    public void ShowTemporarySelectedWildPanel(float rTime, int rPanelIndex)
    {
        int pentagon = rPanelIndex % (_panels.Length - 1);
        Of(Colours.Red + pentagon).Swell(1.2f, rTime);
        _hub.soundSystem.Play(Sound.G041_SE_FGTrigger_BoosterA + pentagon);
    }

    public void ShowFinalSelectedWildPanel() => Of(Data.GetScatterId()).Swell(1.4f, 1);

    public void ShowGoldWildPanel()
    {
        Of(Data.GetScatterId()).Paint(Colours.Gold);
        ShowFinalSelectedWildPanel();
        _hub.soundSystem.Play(Sound.G041_SE_SFGChange);
    }

    /// <summary>The panel of the free games' colour comes forward, or the four are back.</summary>
    public void ShowFadeWildPanel(bool rIsFadeIn)
    {
        (_group.Active, _prize.Node.Active) = (!rIsFadeIn, rIsFadeIn);
        if (rIsFadeIn)
        {
            _prize.Paint(Data.IsSuper ? Colours.Gold : Data.GetScatterId());
            _prize.Count = Data.WildsOf(Data.GetScatterId());
            _prize.Node.Stretch = Vector2.Zero;
            _hub.World.Tweens.Stretch(_prize.Node, Vector2.One, 1.2f).Eased(Ease.OutBack);
        }
    }
}

/*
 * Shows a meter of eight lamps in two groups of four. Open redraws them all from the recorded
 * counts, while TakeIn sends the landed pots to a single lamp and lights it when they arrive. Both
 * read the hub's gameData, so it must already hold the current reply.
 */
using Sound = Kavora.Games.G030.G030_SoundSystem.Sound;

namespace Kavora.Games.G030;

/// <summary>A row of lanterns, one for each win of free games. Below the feature bet it is locked.</summary>
public sealed class G030_CollectManager : LockedStrip
{
    private const int Lights = 8;
    private const int MegaLight = 4;

    public readonly List<Lamp> listObj = [];

    private readonly G030_GameManager _hub;

    internal G030_CollectManager(Node on, G030_GameManager hub, SlotTheme theme)
        : base(on, "lanterns", "g030_notice", hub, StyleOf(hub.soundSystem.Entry(Sound.G030_G015_SE_Meterlock)))
    {
        _hub = hub;
        for (int light = 0; light < Lights; light++)
        {
            listObj.Add(new Lamp(Content, theme, new LampLook("meter-light", 48)));
            // Lamps stand 56 apart and the second group begins 346 after the first: lamp 3 lies at
            // 208, lamp 4 at 386.
            listObj[light].Node.At(40 + light / MegaLight * 346 + light % MegaLight * 56, Height / 2, 0, 0);
        }

        Content.Text(Wording.Of("g030_meter_mega"), 290, Height / 2, new TextLook(27, Face.Gold, 5));
        Content.Text(Wording.Of("g030_meter_super"), 636, Height / 2, new TextLook(27, Face.Gold, 5));
    }

    public override void Open(bool hasReturned)
    {
        base.Open(hasReturned);
        SetLightMap(true);
    }

    public void SetLightMap(bool bIsRecover)
    {
        var data = _hub.gameData;
        // Without progress screens no lamp is lit, whatever the counts say.
        int lit = data.progressScreenList is not { List.Count: > 0 } ? 0 : bIsRecover ? data.Lights.EndNowNum : data.Lights.RunNowNum;
        foreach (var (place, light) in listObj.Index())
        {
            light.IsLit = place < lit;
        }
    }

    /// <summary>The pots that have won free games cheer, and light the next lantern unless the meter is locked.</summary>
    internal void TakeIn(G030_GoldenPotCtrl pots)
    {
        pots.Cheer();
        // RunNowNum counts from one, so 3 picks index 2; a count of 0 or above 8 finds no lamp,
        // and nothing flies.
        if (!bCoinHintIsShow && listObj.ElementAtOrDefault(_hub.gameData.Lights.RunNowNum - 1) is { } light)
        {
            _hub.panelManager.FlyPots([.. pots.Landed], light.Node, () =>
            {
                light.IsLit = true;
                light.Flare();
            });
        }
    }

    private static LockStyle StyleOf(AudioSourceCtrl click) => new(click, click) { HeardAtEntry = LockEntry.Closed, HeardAgainWithoutBet = true };
}

using static Pb.GsProtocol.EnumGameType;
using Sound = Kavora.Games.G020.G020_SoundSystem.Sound;

namespace Kavora.Games.G020;

/// <summary>The string of lights: one for each time that free games were won. Stars are mega games, the tree is ultra.</summary>
public sealed class G020_CollectMgr : LightMeter
{
    private const int Steps = 16;

    private readonly G020_GameManager _hub;
    private readonly OneShot _pscUnlockEft;

    public G020_CollectMgr(Node on, G020_GameManager hub)
        : base(on, hub.Stage, hub, Enumerable.Range(1, Steps).Select(LampOf), null, StyleOf(hub, hub.soundSystem.Entry(Sound.G020_SE_MeterONOFF)))
    {
        _hub = hub;
        foreach (var (place, lamp) in Row.Children.Take(Steps).Index().Where(lamp => GradeOf(lamp.Index + 1) != GameFree))
        {
            lamp.Text("", 0, 12, new TextLook(19, Face.Gold, 4), fit: 60).Says(place + 1 == Steps ? "g020_ultra_lamp" : "g020_mega_lamp");
        }

        var glitter = new Node(Node, "unlock-effect");
        glitter.OnForm(upright => glitter.Scale = new(upright ? .76f : 1));
        EffectKit.Sparks(new Node(glitter, "stars"), 120, new(24, 56), new(20, 110), new(900, Height));
        _pscUnlockEft = new OneShot(glitter, new Clip("glitter", 1, false, new Track("", Moves.Alpha, (0, 1), (.6f, 1), (1, 0))));
        Lock.Changed += _ =>
        {
            if (!hub.bIsRecover && hub.Data.vecFeatureBet.Count > 0)
            {
                _pscUnlockEft.Play();
            }
        };
    }

    /// <summary>The grade of the games that light the next lamp; a closed meter gives plain ones.</summary>
    public Gs.EnumGameType NextGrade => bCoinHintIsShow ? GameFree : GradeOf(Lit() + 1);

    /// <summary>All lights go out with the end of what the last one has won.</summary>
    public override void RoundEnds()
    {
        base.RoundEnds();
        SetLightMap(Lit() % Steps);
    }

    /// <summary>The record counts the lamp of the free games only when they are over.</summary>
    public void AddOneProgress(bool bShowEft)
    {
        if (bCoinHintIsShow)
        {
            return;
        }

        SetLightMap(Lit() + 1, bShowEft);
        if (bShowEft)
        {
            _hub.soundSystem.Play(NextGrade == GameFree ? Sound.G015_SE_MeterCoin : Sound.G015_SE_MeterCoin_max);
        }
    }

    private static LockStyle StyleOf(G020_GameManager hub, AudioSourceCtrl click) => new(click, click) { LeastBet = hub.RecordedMeterBet };

    private static Gs.EnumGameType GradeOf(int step) => step switch
    {
        4 or 8 => GameMega,
        Steps => GameSuperfree,
        _ => GameFree,
    };

    private static LampLook LampOf(int step) => GradeOf(step) switch
    {
        GameMega => new("meter-star-on", 58),
        GameSuperfree => new("meter-tree-on", 62),
        _ => new("meter-lamp-on"),
    };
}

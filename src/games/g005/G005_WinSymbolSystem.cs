using System.Numerics;

namespace Kavora.Games.G005;

/// <summary>What happens on the fifteen visible cells: wins, suspense, landing symbols and coins that fly off. Cells count reel by reel from the top.</summary>
public sealed partial class G005_WinSymbolSystem : CoinWinSymbols<G005_CoinCollectAni>
{
    private const float PopTime = .25f;

    /// <summary>The visible rows of each reel, and what plays on them.</summary>
    public List<IWinReel_Text> vecWinReelPosition = [];

    public Vector3 v3One = Vector3.One;

    public List<EasingScale> listCoinScale = [];

    /// <summary>Lights between the reels, one more than there are reels.</summary>
    public List<SpriteAnimation_SpriteRenderer> listFocusSpAni = [];

    public G005_GameManager g005gm;

    private readonly List<SymbolFigure> _figures = [];

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        _figures.ForEach(figure => figure.Hide());
        foreach (var pop in listCoinScale)
        {
            pop.Cancel();
            pop.Node.Scale = new Vector2(v3One.X, v3One.Y);
        }
    }

    /// <summary>A win that goes through the middle reel moves the tiger there.</summary>
    public override void ShowWinLoop()
    {
        base.ShowWinLoop();
        if (g005gm.bInSuperFreeGame)
        {
            g005gm.superFreeGame.superFgWildCtrl.TigerWin();
        }
    }

    /// <summary>The scatters that are to be shown win.</summary>
    public void ShowScatterWinAni()
    {
        Darken();
        foreach (var cell in showWinFace!.Points)
        {
            Play(cell.X * G005_SlotMainGame.VisibleRows + cell.Y, SymbolMotions.Win);
        }

        g005gm.soundSystem.Play(G005_SoundSystem.Sound.G005_SE_TriggerFreeGames);
    }

    /// <summary>Every visible coin sends one to the meter.</summary>
    public bool ShowCoinCollectAni() => SendCoins(FacesOf(g005gm.Labels.IsCoin));

    internal void Pop(int place) =>
        listCoinScale[place].From(v3One).To(v3One * 1.2f, PopTime, EaseType.EaseOutCubic).To(v3One, PopTime, EaseType.EaseOutCubic);

    internal void Hint(int place) => Play(place, SymbolMotions.Land);

    /// <summary>Holds a reel in suspense.</summary>
    internal void Hold(int reel)
    {
        Suspense.Begin(reel);
        SetLights(reel, true);
    }

    internal void Release(int reel)
    {
        Suspense.End(reel);
        SetLights(reel, false);
    }

    protected override bool IsAlive(Gs.SymbolPoint cell) => !g005gm.bInSuperFreeGame || cell.X != G005_SuperFreeGame.WildReel;

    protected override void OnFirstFrame()
    {
        base.OnFirstFrame();
        for (int reel = 0; reel + 1 < listFocusSpAni.Count; reel++)
        {
            SetLights(reel, false);
        }
    }

    private void SetLights(int reel, bool isOn)
    {
        foreach (var light in listFocusSpAni.Skip(reel).Take(2))
        {
            light.m_SpRenderer.Enabled = light.Enabled = isOn;
            light.InitCurrentToStart();
        }
    }

    private void Play(int place, string motion)
    {
        var (motions, picture) = g005gm.spriteStore.listSymbolSpineAni[G005_SlotMainGame.Scatter];
        _figures[place].Take(picture, motions);
        _figures[place].Play(motion);
    }
}

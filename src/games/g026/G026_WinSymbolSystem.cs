using Music = Kavora.Games.G026.G026_SoundSystem.Music;
using Sound = Kavora.Games.G026.G026_SoundSystem.Sound;

namespace Kavora.Games.G026;

/// <summary>What happens on the visible cells: wins, pots that pay, windmills before a wheel, and the omen of a great win.</summary>
public sealed partial class G026_WinSymbolSystem : SlotWinSymbols
{
    private const float HIDE_TIME = .5f;
    private const float SHOW_TIME = 1.9f;

    private readonly G026_GameManager _hub;
    private readonly ReelsView _view;
    private int[] _rows;
    private OneShot _omen = null!;
    private OneShot _superOmen = null!;
    private bool _showsForecast;
    private bool _isForecastActive;

    public G026_WinSymbolSystem(Node node, ReelsView view, G026_GameManager hub)
        : base(node, view, hub, HIDE_TIME + SHOW_TIME)
    {
        (_hub, _view, _rows) = (hub, view, new int[view.Reels.Length]);
    }

    /// <summary>Cells belong to the reels as tall as they are now.</summary>
    public void SetWinSymbol(int rOpenAmount, Gs.EnumGameType rGameType)
    {
        int closed = G026_ReelFaceTransfrom.ClosedRows(rGameType);
        _rows = [.. _rows.Select((_, reel) => reel == 0 ? closed : closed + rOpenAmount)];
        Cells = [.. from reel in Enumerable.Range(0, _rows.Length) from row in Enumerable.Range(WindowRows - _rows[reel], _rows[reel]) select (reel, row)];
    }

    public override void WinSymbolInit()
    {
        base.WinSymbolInit();
        foreach (var face in _view.Faces.SelectMany(reel => reel))
        {
            face.Content.Calm();
        }
    }

    public void HaveWinForecast() => _showsForecast = true;

    public bool IfHaveWinForecast() => _showsForecast;

    /// <summary>The wind rises and the wolf howls while all reels turn on.</summary>
    public void ShowWinForecast(Gs.EnumGameType rGameType)
    {
        if (!_isForecastActive)
        {
            _isForecastActive = true;
            Run(Foretell(rGameType));
        }
    }

    /// <param name="on">Over everything but the boards.</param>
    public void AddOmens(Node on)
    {
        _omen = G026_Omen.Make(on, _hub.Stage.Theme, isSuper: false);
        _superOmen = G026_Omen.Make(on, _hub.Stage.Theme, isSuper: true);
    }

    /// <summary>The pots dance, and all else stays as it is.</summary>
    public void ShowPotWin() =>
        Find(G026_SlotMainGame.IsPot).ForEach(cell => _view.FaceAt(cell.Reel, cell.Row).Content.Pulse(1.16f, .6f));

    /// <summary>The windmills turn before the wheel.</summary>
    public void ShowWheelGameSymbolAni() => Cheer(static symbol => symbol == G026_SlotMainGame.Scatter);

    protected override int RowOf(Gs.SymbolPoint point) => point.Y + WindowRows - _rows[point.X];

    private IEnumerator<Wait> Foretell(Gs.EnumGameType game)
    {
        const float Behind = .2f;
        var music = _hub.soundSystem.Entry(game == Gs.EnumGameType.GameBase ? Music.G026_BGM_Main : Music.G026_BGM_FreeGame);
        var omen = game == Gs.EnumGameType.GameSuperfree ? _superOmen : _omen;
        yield return 1.5f;
        _hub.soundSystem.FadeTo(music, Behind);
        omen.Play();
        _hub.soundSystem.Play(Sound.G026_LSE_Omen);
        yield return 1.5f;
        _hub.wolfControl.WolfHowing();
        yield return .5f;
        _hub.soundSystem.Play(Sound.G026_SE_Omen_Howling);
        yield return Wait.While(() => omen.Node.Active);
        _hub.soundSystem.FadeTo(music, 1);
        _showsForecast = _isForecastActive = false;
    }
}

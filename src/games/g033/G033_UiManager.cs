using Sound = Kavora.Games.G033.G033_SoundSystem.Sound;

namespace Kavora.Games.G033;

/// <summary>Changes the screen between the base game and the three features, at once or behind a passage.</summary>
public sealed class G033_UiManager : Component
{
    private readonly SlotStage _stage;
    private readonly G033_GameManager _hub;
    private readonly Node _side;
    private readonly Dictionary<Gs.EnumGameType, Layout> _layouts = [];

    /// <param name="side">What stands round the reels of the base game.</param>
    internal G033_UiManager(SlotStage stage, G033_GameManager hub, Node side)
        : base(new Node(stage.Screen, "passages").Fill())
    {
        (_stage, _hub, _side) = (stage, hub, side);
        Add(Gs.EnumGameType.GameWheel, "sky-wheel", "spell-book", .66f);
        Add(Gs.EnumGameType.GameFree, "sky-free", "pollen-flower", 1.12f);
        Add(Gs.EnumGameType.GameWheelStep, "sky-bonus", "mushroom", .66f);
    }

    public void SetGameUI(Gs.EnumGameType eGameType)
    {
        bool isBase = eGameType == Gs.EnumGameType.GameBase;
        _stage.ShowSky(isBase ? "sky" : _layouts[eGameType].Sky);
        _stage.View.Node.Visible = _side.Visible = isBase;
        _hub.slotWheelGame.Stage.Active = eGameType == Gs.EnumGameType.GameWheel;
        _hub.slotSpecialGame.Stage.Active = eGameType == Gs.EnumGameType.GameWheelStep;
        _stage.Screen.Child("jackpots")!.Visible = isBase || _hub.slotWheelGame.Stage.Active;
        if (!isBase)
        {
            _hub.winSymbolSystem.WinSymbolInit();
        }
    }

    /// <summary>Plays the passage of a feature, on the way in or out.</summary>
    internal IEnumerator<Wait> Pass(Gs.EnumGameType feature, Sound sound, Action change)
    {
        _hub.soundSystem.Play(sound);
        return _layouts[feature].Passage.Play(change);
    }

    /// <summary>Back to the base game, which shows the round's total.</summary>
    internal IEnumerator<Wait> Leave(Gs.EnumGameType feature, Sound sound, Action? tidy = null)
    {
        yield return Wait.For(Pass(feature, sound, () =>
        {
            tidy?.Invoke();
            SetGameUI(Gs.EnumGameType.GameBase);
            _hub.wordMapManager.UpdateMapProgress(_hub.gameData.Letters);
            _hub.jackpotLockManager.ContinueJpUpdate();
        }));
    }

    private void Add(Gs.EnumGameType feature, string sky, string guest, float covered) =>
        _layouts[feature] = new Layout(sky, new SceneCover(PassageKit.Passage(Node, _stage.Theme, sky, guest, covered + 1.1f), null, covered));

    private sealed record Layout(string Sky, SceneCover Passage);
}

using Sound = Kavora.Games.G009.G009_SoundSystem.Sound;

namespace Kavora.Games.G009;

/// <summary>The sky behind each game, and what hides the screen while it changes.</summary>
public sealed class G009_UICtrl : Component
{
    public readonly SceneCover VTXTrans;

    private readonly Image m_Background;
    private readonly Picture[] listBG;

    public G009_UICtrl(Node node, SlotStage stage, G009_SoundSystem sounds)
        : base(node)
    {
        var theme = stage.Theme;
        m_Background = stage.Sky;
        listBG = [m_Background.Picture, World.Art[theme.Own("sky-free")], World.Art[theme.Own("sky-respin")]];
        VTXTrans = new SceneCover(PassageKit.Passage(node, theme, "sky-respin", "ingot", 2, Plot.Flight), sounds.Entry(Sound.G009_LSE_VoltarisCutscene), 1);
    }

    public enum GameType
    {
        BASE_GAME,
        FREE_GAME,
        VOLTARIS,
    }

    public void SwitchBG(GameType gameType) => m_Background.Picture = listBG[(int)gameType];
}

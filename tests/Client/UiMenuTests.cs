/*
 * Clicks a lobby icon at a given level and event state, and checks that it either opens the daily
 * missions or shows the reason in its lock hint.
 */
using Kavora.Client;
using Kavora.Host;

namespace Kavora.Tests.Client;

[Collection("client")]
public sealed class UiMenuTests : IDisposable
{
    private readonly ClientRun _run = new();

    public void Dispose() => _run.Dispose();

    [Theory]
    [InlineData(1, true, "REACH LEVEL 20 TO\nUNLOCK")]
    [InlineData(1, false, "FUN FEATURES ARE COMING SOON")]
    [InlineData(20, true, null)]
    public void A_lobby_icon_opens_its_screen_or_says_why_not(int level, bool isEventOpen, string? hint)
    {
        FallbackScreen.Serve(_run.World);
        PopupLayers.Install();
        var screens = new UIControlSystem(ScreenManagers.All);
        PlayerData.Instance.LvNum = level;
        _run.Content.Cache("missions", _run.World);
        var icon = new Icon(_run.NewNode("icon"), isEventOpen);
        SceneFiller.Fill(icon.Node);
        _run.Frames(2);
        icon.OnBtnClick();
        // A second click in the same frame must neither raise an error nor change the outcome.
        icon.OnBtnClick();
        _run.Seconds(.6f);
        Assert.Equal(hint is null, screens.IsCallUI(UIControl.DAILY_MISSION));
        // Where the screen opens, the label must still read "hintText", so no hint was written.
        Assert.Equal(hint ?? "hintText", icon.m_LockHint.hintText.Text);
        Assert.Empty(_run.Errors);
    }

    private sealed class Icon : BaseMenuButton
    {
        private readonly bool _isEventOpen;

        public Icon(Node node, bool isEventOpen)
            : base(node)
        {
            _isEventOpen = isEventOpen;
            mUiType = UIControl.DAILY_MISSION;
            mAddressableKey = "missions";
            // Level 20 itself passes, so the limit is inclusive. At level 1 a closed event is
            // named before the missing level.
            levelLimit = 20;
        }

        protected override bool IsEventOpen() => _isEventOpen;
    }
}

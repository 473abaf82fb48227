namespace Kavora.Client;

/// <summary>What screens of the lobby need when they are shown alone: content, sounds and a player.</summary>
internal static class LobbyStage
{
    public static void SetUp(World world)
    {
        if (AddressableSystem.Instance.Exists())
        {
            return;
        }

        var stage = Node.Dormant(world.Scenes.Lasting, "stage");
        _ = new AddressableSystem(stage);
        _ = new SoundSystemCommon(new Node(stage, "sounds"));
        stage.Attach();
        LanguageManager.CurrentLanguage = world.Device.Language == "ChineseTraditional" ? Language.TW : Language.EN;
        var player = PlayerData.Instance;
        player.SerialNumber = 48217730;
        player.MoneyNum = 12_345_678;
        player.currentLvExpNum = 640;
        player.currentLvMaxExpNum = 1000;
        player.playerLevelNext = new Ts.PlayerLevel { LvUpGetCoins = 250_000 };
    }
}

/*
 * Checks how far JavaScript reaches into the machines, and that what it does there takes effect.
 * Some tests go through the types of the games assembly by reflection; the others enter a machine
 * with CutRound.Enter, call StartScripts and then evaluate scripts against its hub, comparing the
 * result with the C# objects. HotfixManager.JsEnv is static and is used here only after
 * HotfixManager.Init has run. The tests stand in one xUnit collection, so they do not run side by
 * side on that shared state.
 */
using System.Text.Json;
using Kavora.Client;
using Kavora.Games;
using Kavora.Games.G032;
using Kavora.Games.G041;
using Kavora.Host;
using Kavora.Tests.Client;
using Kavora.Tests.Cluster;

namespace Kavora.Tests.Games;

/// <summary>What scripts reach of the machines, and what not.</summary>
[Collection("client")]
public sealed class MachineScriptTests
{
    [Fact]
    public void Every_hub_link_and_main_game_has_its_name_and_every_hook_takes_a_function()
    {
        // A type is reached by scripts exactly if its name ends in one of these. The comparison of
        // two truths works both ways: G041_GameManager must be found, and a public type with
        // another ending must not be. Whoever adds a kind of type for scripts has to add its
        // ending here.
        string[] named = ["_GameManager", "_Network", "_SlotMainGame", "TestMachine"];
        using var run = new ClientRun();
        new GamesModule().Register(run.World);
        HotfixManager.Init();
        var types = typeof(GamesModule).Assembly.GetTypes();
        Assert.All(types.Where(type => type.IsPublic && type.Namespace != "Kavora.Games"), type => Assert.Equal(
            named.Any(end => type.Name.EndsWith(end, StringComparison.Ordinal)), Reaches(type.Name)));
        Assert.All(types.Where(type => type.Name.EndsWith("_GameManager", StringComparison.Ordinal)), hub => Assert.Single(hub.GetMember("Instance")));

        // GetProperties gives public properties only, and of these the static ones whose names end
        // in Ts count as hooks.
        var hooks = types.SelectMany(type => type.GetProperties()).Where(hook => hook.Name.EndsWith("Ts", StringComparison.Ordinal) && hook.GetMethod!.IsStatic);
        // Assert.All passes on an empty list, so without this line a changed ending would leave
        // the check with nothing to do.
        Assert.NotEmpty(hooks);
        Assert.All(hooks, hook =>
        {
            // The hook is static and outlives this test, so its own value is kept and put back
            // before the assertion, which may throw. NotSame also fails when both values are null,
            // so a hook that was empty before must hold a function after the script has run.
            object? own = hook.GetValue(null);
            HotfixManager.JsEnv!.Eval($"{hook.DeclaringType!.Name}.{hook.Name} = () => {{}}");
            object? set = hook.GetValue(null);
            hook.SetValue(null, own);
            Assert.NotSame(own, set);
        });
    }

    /// <summary>Scripts may call a sound by its number, which a gap before it would change.</summary>
    [Fact]
    public void Every_sound_of_a_machine_stands_at_its_number()
    {
        using var table = JsonDocument.Parse(File.ReadAllText(Path.Combine(SourceTree.Root, "sound/sounds.json")));
        // The sound systems are found by their direct base type, so one that derives through a
        // class in between would not be looked at.
        var systems = typeof(GamesModule).Assembly.GetTypes()
            .Where(type => type.BaseType is { IsGenericType: true } parent && parent.GetGenericTypeDefinition() == typeof(MachineSounds<,>));
        Assert.All(systems, system =>
        {
            // The first four letters of the type name lead to its entry in the table:
            // G041_SoundSystem looks up "g041".
            if (!table.RootElement.GetProperty("games").TryGetProperty(system.Name[..4].ToLowerInvariant(), out var game))
            {
                return; // A new machine, which borrows its sounds.
            }

            // The first type argument holds the music and the second the sounds, as in the table.
            // Enum.GetNames sorts by value while the table is read in the order it is written, so
            // a name that has changed places fails just as a missing one does.
            Assert.Equal(NamesIn("music").Concat(NamesIn("sounds")), system.BaseType!.GetGenericArguments().SelectMany(Enum.GetNames));

            IEnumerable<string> NamesIn(string list) => game.GetProperty(list).EnumerateObject().Select(sound => sound.Name);
        });
    }

    [Fact]
    public async Task A_script_works_the_running_machine_through_its_hub_and_no_further()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 4);
        StartScripts();
        // The hook is swapped for one that only notes its arguments, so the call with 2 and 3
        // yields "2:3" and sends nothing. It has to be put back before AutoSpinCallback, which
        // sets out a real spin. Eval returns the value of the last expression, here sent, and hub
        // is a global that the later scripts go on using.
        string sent = HotfixManager.JsEnv!.Eval<string>("""
            var hub = G004_GameManager.Instance, own = G004_Network.SendSpinRequest_MoneyBankTs, sent;
            G004_Network.SendSpinRequest_MoneyBankTs = (step, place) => { sent = step + ':' + place; };
            hub.gameNetworkBase.SendSpinRequest_MoneyBank(2, 3);
            G004_Network.SendSpinRequest_MoneyBankTs = own;
            hub.bBigWinShake = true;
            hub.barBottomGame.AutoSpinCallback();
            sent;
            """);
        Assert.Equal("2:3", sent);
        Assert.True(run.Game.bSpinClicked);
        run.PlayToEnd();

        // A feature binds the buttons anew, but only the first spin lets downloads go on.
        int resumed = 0;
        // The listener is added after the first round, so a resume that was logged on the first
        // spin does not count. One more after the buttons are bound again would make this 1.
        run.World.Log.Written += entry => resumed += entry.Text == "[Addressable] Resume" ? 1 : 0;
        run.Game.SetBarBtnCallBack();
        run.Spin();
        run.PlayToEnd();
        Assert.Equal(0, resumed);

        // The list is a global, so that the wait below can read what the callbacks have pushed
        // into it.
        HotfixManager.JsEnv.Eval("""
            var told = [];
            hub.soundSys.StartMainMusicFade();
            hub.soundSys.SetMusicFadeVolume(1, 1, .25);
            hub.winEffectManager.ShowWinEffectForTS(1, Decimal('500000'), () => { told.push('counted'); }, () => { told.push('closed'); });
            """);
        run.World.Run(90);
        Assert.Equal(.25f, ((FeatureHub)run.Game.slotGameManager).Sounds.mainAudio_ForG034!.Source.Volume);
        // The text matches only if each callback has come once and in this order; "closed,counted"
        // would keep the test waiting.
        run.WaitUntil(() => HotfixManager.JsEnv.Eval<string>("told.join()") == "counted,closed");

        Assert.All(
            ["hub.gameData.Take", "hub.gameData.decTotalWinNum", "hub.pickGame.enableToSendSpin", "hub.gameJpManager.list_jp_base[0].gateNum"],
            script => Assert.True(Reaches(script), script));
        // These must stay out of reach: members of the hub that are not meant for scripts, the
        // reflection that GetType would open, and types that are no hub, link or main game.
        Assert.All(
            ["hub.boards.Add", "hub.World.Http", "hub.GetType", "hub.pickGame.GetType", "Text_ReelMgr", "FeatureMainGame", "GamesModule", "ScriptMachines"],
            script => Assert.False(Reaches(script), script));
    }

    [Fact]
    public async Task A_script_works_the_pieces_of_a_machine_by_their_own_names()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 41);
        StartScripts();
        var hub = G041_GameManager.Instance;
        // Both sounds are looked up in C#, so the effect of the script is read from their sources
        // and not from what the script says of itself.
        var (music, press) = (hub.soundSystem.Entry(G041_SoundSystem.Music.G041_BGM_Main), hub.soundSystem.Entry(G041_SoundSystem.Sound.G041_SE_MeterFull));

        // Two fades are started on the same sound, and the later one has to win: after 60 frames
        // the volume is .3, a number that only the second call names.
        HotfixManager.JsEnv!.Eval("""
            var hub = G041_GameManager.Instance;
            hub.mapManager.UpdateState(0);
            hub.jackpotLockManager.UpdateState(11, false);
            hub.reelFaces[1][3].SetWildSprite(9, 3);
            hub.soundSystem.PlayAudio('G041_SE_MeterFull', 0);
            hub.soundSystem.FadeAudio('G041_SE_MeterFull', .5, 1, .5);
            hub.soundSystem.FadeAudio('G041_SE_MeterFull', .5, .3, .3);
            hub.soundSystem.SetAudio('G041_BGM_Main', .25);
            hub.panelManager.ShowFreeGameStart(8, 3, 1, false);
            """);

        Assert.True(hub.mapManager.bCoinHintIsShow);
        Assert.True(press.Source.IsPlaying);
        Assert.Equal(.25f, music.Source.Volume);
        Assert.False(hub.panelManager.isPanelFinish);
        run.World.Run(60);
        Assert.Equal(.3f, press.Source.Volume);
        // The board has to be in sight before a script hides it, or the hiding below would prove
        // nothing.
        run.WaitUntil(() => hub.Boards.IsShown);
        HotfixManager.JsEnv.Eval("hub.panelManager.HideFreeGameStart()");
        // Only the world runs here and nobody presses a button, so the board must close by the
        // script's call alone, within 60 frames.
        for (int frame = 0; !hub.panelManager.isPanelFinish; frame++)
        {
            Assert.True(frame < 60, "the board waits for a press");
            run.World.Run(1);
        }

        // After the button with index 0, only the first of the four ids may answer true.
        string opened = HotfixManager.JsEnv.Eval<string>("""
            hub.jackpotLockManager.Btn_SetCurrentBet(0);
            [1, 2, 3, 4].map(id => hub.jackpotLockManager.GetCurrentBetBeRand(id)).join();
            """);
        Assert.Equal("true,false,false,false", opened);

        run.AssertNoErrors();
    }

    [Fact]
    public async Task A_script_goes_to_the_place_of_the_ingot_respin()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 9);
        StartScripts();

        HotfixManager.JsEnv!.Eval("G009_GameManager.Instance.VoltarisUiRecover('')");

        // An image counts only if it is shown, so a respin picture that is loaded but hidden does
        // not pass.
        Assert.Contains(run.Game.Node.FindAll<Image>(), image => image.Node.IsShown && image.Picture.Name.StartsWith("g009-respin/", StringComparison.Ordinal));
    }

    [Fact]
    public async Task A_script_shows_the_jackpots_that_a_bet_opens()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 32);
        StartScripts();
        var opening = G032_GameManager.Instance.soundSystem.Entry(G032_SoundSystem.Sound.G032_G019_SE_JPUnlock).Source;
        // The sound must be silent beforehand, or its playing afterwards would say nothing about
        // the script. No frame runs in between, so the call itself has to start it.
        Assert.False(opening.IsPlaying);

        HotfixManager.JsEnv!.Eval("var hub = G032_GameManager.Instance; hub.jpBarManager.CheckJpBarState(hub.barBottomGame.m_vecBetRange[5], true)");

        Assert.True(opening.IsPlaying);
    }

    /// <summary>
    /// Each row names members separated by blanks, spelt as scripts ask for them; a spelling such
    /// as mainGmae is therefore part of what is checked.
    /// </summary>
    [Theory]
    [InlineData(6, "reelData reelData_Respin iReelWinFacePos_5")]
    [InlineData(9, "voltarisIngotGroup")]
    [InlineData(11, "reelData_BG_VTX listPageLock")]
    [InlineData(13, "panelManager")]
    [InlineData(14, "reelDataFree")]
    [InlineData(15, "bMuteFeatureSound bMuteBarSound BGM_Main_play")]
    [InlineData(17, "bFirstInSuperGame listCoinSound iScatterSoundCount reelData_FreeGameLink reelData_StepGame")]
    [InlineData(18, "g018_SlotFree")]
    [InlineData(20, "panelManager bInFreeMega bInFreeSuper SetBgFree SetBgBase")]
    [InlineData(21, "iFakePumpkinWeightTotalLow reelData_VoltarisBot reelData_VoltarisTop")]
    [InlineData(22, "reelData_Brimlock")]
    [InlineData(24, "panelManager mainGmae IsGoldWildMoved")]
    [InlineData(26, "uiManager")]
    [InlineData(27, "reelDataSFG")]
    [InlineData(30, "bInClassic classicReelData")]
    [InlineData(31, "IsLightningSymbolPlayed reelData_voltaris")]
    [InlineData(32, "listReelData reelMgrCR reelDataCR")]
    [InlineData(38, "panelManager uiManager diamondManager")]
    [InlineData(39, "uiManager transitionsManager")]
    public async Task A_script_reads_the_state_of_a_machine_that_waits(int game, string members)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, game);
        StartScripts();
        // The loose comparison with null catches undefined as well, while false and 0 pass. For
        // game 6 the hub is G006_GameManager, and the names that are missing come back joined, so
        // a failure tells which they are.
        string missing = HotfixManager.JsEnv!.Eval<string>(
            $"'{members}'.split(' ').filter(member => G{game:000}_GameManager.Instance[member] == null).join()");
        Assert.Equal("", missing);
    }

    /// <summary>
    /// Each row is the body of a function and has to return true. In the row for 9, 8 is the only
    /// multiple to choose from, so the text of a coin without data must equal that of a coin worth
    /// eight times the played bet.
    /// </summary>
    [Theory]
    [InlineData(9, "hub.vecFakeCoinMulti = [8]; hub.vecFakeCoinWeight = [1]; return hub.Ingots.TextOf(12, '') === hub.Ingots.TextOf(12, `{\"Coins\":\"${hub.PlayedBet.mul(8)}\"}`)")]
    [InlineData(10, "hub.bVoltarisCollectedCanShowWin = false; return hub.bInVoltarisGame")]
    [InlineData(11, "hub.reelData.m_vecSpecialSymbolAddOrder[0] = 40; return hub.listCoinAddOrder_BG[0] === 40")]
    [InlineData(14, "hub.reelData_Voltaris = hub.reelData; return hub.reelData_Voltaris.m_fStopPosOri === hub.reelData.m_fStopPosOri")]
    [InlineData(15, "hub.show_extra_game = hub.m_bShowJpWin = true; hub.listScatterSound = [true]; return hub.listScatterSound[0] && hub.iScatterSoundCount === 0")]
    [InlineData(17, "hub.listScatterSound = [true]; return hub.listScatterSound[0]")]
    [InlineData(18, """
        const flags = ['m_bInJPGame', 'm_bShowJpWin', 'hS1Symbol', 'hC1C2', 'PlayingC1C2', 'CowPlayonce'];
        flags.forEach(flag => { hub[flag] = true; });
        [hub.listScatterSound, hub.blistScatterSound, hub.iScatterSoundCount] = [[true], [true], 3];
        return flags.every(flag => hub[flag]) && hub.listScatterSound[0] && hub.blistScatterSound[0] && hub.iScatterSoundCount === 3
        """)]
    [InlineData(21, "return [0, 1, 2, 3].map(row => game.GetWinFacePosByNum(row)).join() === '3,4,5,6'")]
    [InlineData(24, "hub.IsSelected = true; return hub.chooseGame.IsOver")]
    [InlineData(38, "hub.wildAddedManager.ShowAddedWild(); return !hub.wildAddedManager.bAddFinish")]
    [InlineData(39, "hub.uiManager.SetGameUI('GameFree'); hub.uiManager.SetGameUI('GameBase'); return typeof game.ReelFaceExtraInfoCheck === 'function'")]
    public async Task A_script_changes_the_state_of_a_machine(int game, string script)
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, game);
        StartScripts();
        // The script becomes a C# delegate that is handed the hub and the game. In strict mode a
        // write that an object rejects throws, where it would otherwise pass unnoticed.
        var change = HotfixManager.JsEnv!.Eval<Func<ISlotGameManager, ISlotMainGameBase, bool>>($"((hub, game) => {{ 'use strict'; {script}; }})");
        Assert.True(change(run.Game.slotGameManager, run.Game));
        run.AssertNoErrors();
    }

    [Fact]
    public async Task The_machines_offer_what_they_share_by_the_same_names()
    {
        await using var servers = new TestServers();
        using var run = CutRound.Enter(servers, 39);
        StartScripts();
        // One machine is entered, yet the static members of the others answer too. The numbers
        // belong to each machine: the grand jackpot is 5 in G039 and 4 in the other three, and
        // G041 has it under a name of its own. 12345 with one decimal gives 12.3K.
        string told = HotfixManager.JsEnv!.Eval<string>("""
            [
                G039_GameManager.GetCoinsAbbreviation('1500000', 1), G039_GameManager.GetCoinsAbbreviation('12345', 1), G041_GameManager.JPTYPE_MINI,
                G026_GameManager.JP_GRAND_ID, G038_GameManager.JP_GRAND_ID, G039_GameManager.JP_GRAND_ID, G041_GameManager.JP_ID_GRAND,
            ].join()
            """);
        Assert.Equal("1.5M,12.3K,MINI,4,4,5,4", told);
    }

    private static void StartScripts()
    {
        // The files are added before Init, each under its file name. Only the folder itself is
        // read, not the folders below it, and GetFiles promises no order.
        foreach (string file in Directory.GetFiles(Path.Combine(SourceTree.Root, "scripts")))
        {
            HotfixManager.AddJs(Path.GetFileName(file), Path.GetFileName(file), File.ReadAllText(file));
        }

        HotfixManager.Init();
    }

    /// <summary>
    /// The script must be an expression. An unknown name throws and a missing member gives
    /// undefined, and both count as not reached; a member that holds null is reached.
    /// </summary>
    private static bool Reaches(string script) =>
        HotfixManager.JsEnv!.Eval<bool>($"(() => {{ try {{ return ({script}) !== undefined; }} catch (e) {{ return false; }} }})()");
}

/*
 * Binds the codes of slot machines to factories for their main games, so that a game can be built
 * from a code such as G001. The assembly attribute names this module and the test module as client
 * modules. Constructing the module hands its assembly to ScriptMachines, and Register then adds
 * one entry per machine to the world it is given. The module keeps no state of its own; the
 * entries go through MachineScenes. A new machine needs its namespace among the usings and its own
 * line in Register.
 */
using Kavora.Games.G001;
using Kavora.Games.G002;
using Kavora.Games.G003;
using Kavora.Games.G004;
using Kavora.Games.G005;
using Kavora.Games.G006;
using Kavora.Games.G007;
using Kavora.Games.G008;
using Kavora.Games.G009;
using Kavora.Games.G010;
using Kavora.Games.G011;
using Kavora.Games.G012;
using Kavora.Games.G013;
using Kavora.Games.G014;
using Kavora.Games.G015;
using Kavora.Games.G016;
using Kavora.Games.G017;
using Kavora.Games.G018;
using Kavora.Games.G020;
using Kavora.Games.G021;
using Kavora.Games.G022;
using Kavora.Games.G023;
using Kavora.Games.G024;
using Kavora.Games.G025;
using Kavora.Games.G026;
using Kavora.Games.G027;
using Kavora.Games.G030;
using Kavora.Games.G031;
using Kavora.Games.G032;
using Kavora.Games.G033;
using Kavora.Games.G035;
using Kavora.Games.G036;
using Kavora.Games.G038;
using Kavora.Games.G039;
using Kavora.Games.G041;
using Kavora.Games.G042;

[assembly: ClientModules(typeof(Kavora.Games.GamesModule), typeof(Kavora.Games.Test.TestModule))]

namespace Kavora.Games;

/// <summary>Makes the machines known by their codes, and to the scripts.</summary>
public sealed class GamesModule : IClientModule
{
    /// <summary>The modules are made while the window still opens.</summary>
    public GamesModule() => ScriptMachines.LookIn(typeof(GamesModule).Assembly);

    /// <summary>
    /// No game is built here. A lambda runs its constructor only when it is called, with the node
    /// it is then given, so registering costs a few delegates however heavy the games are. The
    /// lambdas capture nothing, so they tie no game to this module or to the world passed in.
    /// </summary>
    public void Register(World world)
    {
        // The code is a plain string that the compiler can't check against the class beside it:
        // pairing "G001" with the class of G002 would still build, and would open the wrong game.
        // Change both together.
        MachineScenes.Register(world, "G001", node => new G001_SlotMainGame(node));
        MachineScenes.Register(world, "G002", node => new G002_SlotMainGame(node));
        MachineScenes.Register(world, "G003", node => new G003_SlotMainGame(node));
        MachineScenes.Register(world, "G004", node => new G004_SlotMainGame(node));
        MachineScenes.Register(world, "G005", node => new G005_SlotMainGame(node));
        MachineScenes.Register(world, "G006", node => new G006_SlotMainGame(node));
        MachineScenes.Register(world, "G007", node => new G007_SlotMainGame(node));
        MachineScenes.Register(world, "G008", node => new G008_SlotMainGame(node));
        MachineScenes.Register(world, "G009", node => new G009_SlotMainGame(node));
        MachineScenes.Register(world, "G010", node => new G010_SlotMainGame(node));
        MachineScenes.Register(world, "G011", node => new G011_SlotMainGame(node));
        MachineScenes.Register(world, "G012", node => new G012_SlotMainGame(node));
        MachineScenes.Register(world, "G013", node => new G013_SlotMainGame(node));
        MachineScenes.Register(world, "G014", node => new G014_SlotMainGame(node));
        MachineScenes.Register(world, "G015", node => new G015_SlotMainGame(node));
        MachineScenes.Register(world, "G016", node => new G016_SlotMainGame(node));
        MachineScenes.Register(world, "G017", node => new G017_SlotMainGame(node));
        MachineScenes.Register(world, "G018", node => new G018_SlotMainGame(node));
        // The codes have gaps: G018 is followed by G020, and G027 by G030. They can't be produced
        // by counting, so each machine stands on its own line.
        MachineScenes.Register(world, "G020", node => new G020_SlotMainGame(node));
        MachineScenes.Register(world, "G021", node => new G021_SlotMainGame(node));
        MachineScenes.Register(world, "G022", node => new G022_SlotMainGame(node));
        MachineScenes.Register(world, "G023", node => new G023_SlotMainGame(node));
        MachineScenes.Register(world, "G024", node => new G024_SlotMainGame(node));
        MachineScenes.Register(world, "G025", node => new G025_SlotMainGame(node));
        MachineScenes.Register(world, "G026", node => new G026_SlotMainGame(node));
        MachineScenes.Register(world, "G027", node => new G027_SlotMainGame(node));
        MachineScenes.Register(world, "G030", node => new G030_SlotMainGame(node));
        MachineScenes.Register(world, "G031", node => new G031_SlotMainGame(node));
        MachineScenes.Register(world, "G032", node => new G032_SlotMainGame(node));
        MachineScenes.Register(world, "G033", node => new G033_SlotMainGame(node));
        MachineScenes.Register(world, "G035", node => new G035_SlotMainGame(node));
        MachineScenes.Register(world, "G036", node => new G036_SlotMainGame(node));
        MachineScenes.Register(world, "G038", node => new G038_SlotMainGame(node));
        MachineScenes.Register(world, "G039", node => new G039_SlotMainGame(node));
        MachineScenes.Register(world, "G041", node => new G041_SlotMainGame(node));
        MachineScenes.Register(world, "G042", node => new G042_SlotMainGame(node));
    }
}

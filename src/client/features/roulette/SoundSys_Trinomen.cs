/*
 * Plays the sounds that SoundTrinomen names, with its behaviour inherited from NamedSounds.
 */
namespace Kavora.Client;

public sealed class SoundSys_Trinomen(Node node) : NamedSounds<SoundTrinomen>(node);

/*
 * Closes the generic ListForTs over ParticleSystemCtrl and adds no members itself.
 */
namespace Kavora.Client;

public sealed class ListForTs_ParticleSystemCtrl(Node node) : ListForTs<ParticleSystemCtrl>(node);

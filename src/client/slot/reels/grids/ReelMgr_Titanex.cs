/*
 * Fixes the cell type to Reel; ReelGrid supplies all the behaviour.
 */
namespace Kavora.Client;

public class ReelMgr_Titanex(Node node) : ReelGrid<Reel>(node);

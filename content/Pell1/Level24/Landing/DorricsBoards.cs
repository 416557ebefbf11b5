/*
 * Pairs four puzzle boards of this level with the painting each is laid upon, under one sheet name
 * and one text prefix.
 */
using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level24;

/// <summary>The boards of landing and study.</summary>
public sealed class DorricsBoards() : BoardSheet((new HoursBoard(), CrateView.Ground), (new LettersBoard(), CorridorDoorView.Ground), (new DropsBoard(), DropsBoard.Ground), (new MirrorsBoard(), MirrorsBoard.Ground))
{
    public override string Name => "Pell1/Level24/DorricsBoards";

    protected override string TextPrefix => "Pell_L24";
}

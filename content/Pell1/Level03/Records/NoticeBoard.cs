/*
 * Wires the close view of the notice board, with three notices that speak and a card to collect,
 * and builds the set behind it. The card has a panel of its own where its letter can be read.
 * Opening the board or that panel reports the clue to the script. RecordsRoom copies the board's
 * ground painting onto its back wall, so a change to the set shows in the room as well.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Game.Interface;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void AtNoticeBoard()
    {
        var board = ZoomShot(30, records.Area("notice board", 692, 238, 214, 172), NoticeBoard.Ground);
        board.Area(NoticeBoard.Tides).Says("Pell_L3_Tides");
        board.Area(NoticeBoard.Portrait).Says("Pell_L3_Portrait");
        board.Area(NoticeBoard.Wanted).Says("Pell_L3_Wanted");
        // The corner 692, 250 is where RecordsRoom copies this board onto the wall, and the width
        // of 214 is that of the shade laid over it there. If the board moves in the room, these
        // numbers must follow, or the card will hang beside it.
        records.FromAfar(692, 250, width: 214, board.Collectable(MachineCard, NoticeBoard.Card));
        var card = InnerPanel(2, MachineCard, SheetPanel.Counter);
        Letter(card.Part(SheetPanel.Card), "Pell_L3_Card", by: TextStyles.YoungHand, y: -60);
        // Both openings make the same call, so it can come more than once, and the card's panel
        // counts even when the board is not open.
        foreach (var seen in new[] { board.Opened, card.Opened })
            seen.Calls(script.SeeCluePuzzle);
    }
}

/// <summary>A tide table, a portrait of a soup, somebody who looks for his left glove, and the caretaker's card.</summary>
internal sealed class NoticeBoard() : SmallSet(QuayLight.Records, centimetre: 14, above: 3, far: 140)
{
    private static readonly Material Ink = new(new(70, 62, 96), Grain.None), Paper = Material.Parchment;

    private static readonly NoticeBoard View = new();
    public static Painting Ground { get; } = View.Background("notice-board");
    public static Painting Tides { get; } = View.Detail("notice-tides");
    public static Painting Portrait { get; } = View.Detail("notice-portrait");
    public static Painting Wanted { get; } = View.Detail("notice-glove");
    public static Painting Card { get; } = View.Part("notice-card");

    protected override void Behind(Painter p) => p.Shape(Whole, Material.Painted.Of(new(84, 56, 80)));

    protected override void Build(Set set)
    {
        var (wood, pin) = (Material.Walnut.Lit(0.14f), Makings.Glaze(Makings.Red));
        set.Shape(c =>
        {
            c.Block(new(new(196, 146, 98), Grain.Stone, 0.6f, 1), new(0, 0, -2), new(86, 58, 2), 0.4f);
            // Each pass makes one upright and one rail. The uprights span 40.1 to 44.7 from the
            // middle and so cover the panel's edge at 43.
            foreach (var side in new[] { -1, 1 })
            {
                c.Block(wood, new(side * 42.4f, 0, -1), new(4.6f, 62, 5), 1.2f);
                c.Block(wood.Lit(0.05f), new(0, side * 28.8f, -1), new(89, 4.6f, 5), 1.2f);
            }
            foreach (var (x, y) in new[] { (-36f, 18f), (12, -20), (37, 4) })
                c.Ball(Makings.Glaze(Makings.Mustard), new(x, y, -0.6f), 1);
        });
        set.Named("notice-tides", new(c =>
        {
            c.Block(Paper.Of(new(200, 216, 216)), default, new(21, 30, 0.5f), 0.2f);
            c.Ball(pin, new(0, -13.4f, 0.7f), 1);
            // Rows are 5.4 apart, at -6, -0.6, 4.8 and 10.2, which keeps four of them on a sheet
            // that ends at 15. A fifth would fall at 15.6, off the paper.
            foreach (var (i, time) in new[] { "2.10", "8.24", "14.31", "20.45" }.Index())
            {
                c.Raise(Ink, time, new(-4, -6 + i * 5.4f, 0.3f), 4, 0.2f, Writing.Typewriter);
                // The wave's second point lies 1.6 above its start in even rows and 0.4 below it
                // in odd ones, so neighbouring waves differ.
                c.Bend(Makings.Glaze(new(70, 110, 160)), 0.4f, 0.4f, 0, new(3, -7 + i * 5.4f, 0.4f),
                    new(4.6f, -8.6f + i * 5.4f + i % 2 * 2, 0.4f), new(6.4f, -7 + i * 5.4f, 0.4f),
                    new(8, -8 + i * 5.4f, 0.4f));
            }
        }), -25, -5, -0.6f, roll: -4);
        set.Named("notice-portrait", new(c =>
        {
            c.Block(Makings.Glaze(new(222, 176, 84)), default, new(25, 21, 2.4f), 1);
            c.Block(new(new(94, 62, 84), Grain.Cloth), new(0, 0, 1), new(20, 16, 1.4f), 0.4f);
            using (c.At(0, 5.6f, 1.4f, 0, 20, 0, 0.8f))
                c.Put(Finds.Soup);
        }), 2, -15.6f, 0, roll: 3);
        set.Named("notice-glove", new(c =>
        {
            c.Block(Paper.Of(new(236, 204, 152)), default, new(17, 22, 0.5f), 0.2f);
            c.Ball(pin, new(0, -9.6f, 0.7f), 1);
            using (c.At(0, 3, 0.6f, 0, 0, 8, 0.62f))
                c.Put(Finds.Glove);
            c.Raise(Ink, "2.50 !", new(0, 8.6f, 0.3f), 5, 0.2f, Writing.YoungHand);
        }), 29, -6, -0.6f, roll: 6);
        set.Shape(c =>
        {
            using (c.At(28, 25, -0.4f, 0, 0, -7, 0.9f))
                c.Put(Finds.Envelope);
            c.Ball(pin, new(28, 15, 1), 1);
        });
        // Kept apart from the ground because it can be collected; as a fixed shape it would still
        // hang there once taken.
        set.Apart("notice-card", QuayThings.MachineCard, 1, 23, -0.4f, roll: -5, scale: 1.15f);
    }
}

/*
 * Builds two close-up puzzles, the ticket wallet and the bill folder, which share one routine.
 * Papers takes an inner panel, makes a step for opening each closed paper, and lays hidden drag
 * areas over the right ones; the script gets these areas and the lists of open and kept papers.
 * The panel classes below paint the pictures and work out which numbers are right. Pictures, right
 * numbers and script actions are matched by position alone, so their orders must agree.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Kit.Sound;
using BrindleCove.Engine;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

public sealed partial class Level03Scene
{
    private void TicketsAndBills()
    {
        // Five open actions go with the five closed tickets, and three pick actions with the three
        // right ones. WalletPanel.Right comes out as 1, 2, 4, so the third pick action belongs to
        // ticket 4.
        tickets = Papers(InnerPanel(5, TicketWallet, WalletPanel.Ground), 29, 53, WalletPanel.Papers, WalletPanel.Right,
            script.TicketsOnTable, script.TicketGreenGlow,
            [script.CheckTicketInteger1, script.CheckTicketInteger2, script.CheckTicketInteger3,
                script.CheckTicketInteger4, script.CheckTicketInteger5],
            [script.TicketClcik1, script.TicketClcik2, script.TicketClcik3]);
        // The script gets the same objects in the same order as the field, so index 0 means the
        // first right ticket in both.
        script.TicketGreen = [.. tickets.Select(ticket => ticket.Object)];
        // Here there are four papers, with 0, 2 and 3 right, so four open actions and again three
        // pick actions are passed.
        bills = Papers(InnerPanel(6, BillFolder, FolderPanel.Ground), 30, 54, FolderPanel.Papers, FolderPanel.Right,
            script.BillsOnTable, script.HotelGreenGlow,
            [script.checkHotelBillanimation1, script.checkHotelBillanimation2, script.checkHotelBillanimation3,
                script.checkHotelBillanimation4],
            [script.HotelBillClcik1, script.HotelBillClcik2, script.HotelBillClcik3]);
        script.HotelBill = [.. bills.Select(bill => bill.Object)];
    }

    /// <summary>Papers that are opened one by one. Once all lie open, the right ones can be kept.</summary>
    /// <param name="pictures">Of each paper closed and open, and of the right ones where they are kept.</param>
    private Thing[] Papers(InnerPanel panel, int sequence, int refusal,
        (Painting[] Closed, Painting[] Open, Painting[] Kept) pictures, int[] rightOnes,
        List<SceneObject> onTable, List<SceneObject> kept, Action[] opened, Action[] picked)
    {
        var open = StepsIn(sequence, panel);
        // Open papers start hidden; the steps below bring them up one at a time. The index in this
        // array is the paper's number.
        var lying = pictures.Open.Select(picture => panel.Part(picture).Hidden()).ToArray();
        // Papers missing from the right numbers get the refusal line, and no drag area is made for
        // them.
        foreach (var wrong in lying.Where((_, i) => !rightOnes.Contains(i)))
            wrong.Says(Line(refusal));
        var right = new Thing[rightOnes.Length];
        for (var i = 0; i < right.Length; i++)
        {
            // Two numberings meet here: i counts the right papers, rightOnes[i] is the number
            // among all of them. For the tickets, i = 2 takes open picture 4 but kept picture 2
            // and pick action 2.
            var picture = pictures.Open[rightOnes[i]];
            onTable.Add(lying[rightOnes[i]]);
            kept.Add(panel.Part(pictures.Kept[i]).Hidden());
            // A separate, hidden area over the open picture takes the drag, so showing a paper
            // does not by itself make it movable.
            right[i] = panel.Area($"right paper {i}", picture.Area).Pulled().Hidden();
            right[i].Sounds(HouseSounds.Paper).Clicked.Calls(picked[i]);
        }
        // The number of steps comes from the actions, so there must be no more of them than closed
        // and open pictures.
        for (var i = 0; i < opened.Length; i++)
        {
            var (closed, paper) = (panel.Part(pictures.Closed[i]).Refuses("Pell_L3_Folded"), lying[i]);
            // Closed and open picture change places within one clip, and the script's action is
            // called at its start, before the paper is fully open.
            open.Click(closed).Sounds(HouseSounds.Paper).Plays(0.4f, clip => clip.Vanish(closed).Appear(paper)).Started.Calls(opened[i]);
        }
        return right;
    }
}

/// <summary>Papers in rows above, and below three places under a crown that want the right ones.</summary>
internal abstract class PaperPanel : CounterPanel
{
    public const int Wanted = 3;

    /// <summary>
    /// Goes on the back layer of both panels, so the papers made apart from it lie above the cover
    /// and its three places.
    /// </summary>
    protected static void Cover(Painter p, Material cover)
    {
        p.Planks(Whole, Material.Mahogany.Lit(0.1f), 172, length: 2600);
        p.Later(q => q.Glow(930, 120, 620, new(255, 206, 130), 0.16f));
        var r = new SKRect(190, 480, 1070, 830);
        p.Shadow(r, 26, 0.8f, 26);
        p.Form(r, cover, 26);
        p.Sink(r.Shrink(14), 4, 18);
        for (var i = 0; i < Wanted; i++)
        {
            var place = Place(i);
            p.Fill(place, new SKColor(30, 16, 30).Fade(0.5f), 10);
            p.Hollow(place, 16, 10);
            // The crown is a path made anew for each place, 60 below its middle, and is disposed
            // at the end of the turn.
            using var crown = Paths.Parse(QuayThings.Crown, place.MidX, place.MidY + 60, 8);
            p.Form(crown, Material.Brass.Lit(-0.1f), 2, 2);
        }
    }

    /// <summary>Where a right paper goes.</summary>
    protected static SKRect Place(int number) => Paths.Rect(236 + number * 276, 510, 236, 290);

    /// <summary>
    /// Spreads the papers evenly over 1140 around x = 630. Five stand 228 apart, from 174 to 1086;
    /// four stand 285 apart, from 202.5 to 1057.5. A count of zero would divide by zero.
    /// </summary>
    protected static SKPoint Top(int number, int count) => new(630 + (number - (count - 1) / 2f) * (1140f / count), 240);
}

/// <summary>The ticket wallet: five tickets, three of them for the Grand Hotel.</summary>
internal sealed class WalletPanel : PaperPanel
{
    /// <summary>
    /// The order here gives the tickets their numbers, and so the picture names and script actions
    /// they go with. Static fields are set from top to bottom, so this must stay above Right, which
    /// reads it.
    /// </summary>
    private static readonly (QuayPapers.House House, int Signature)[] Tickets =
        [(QuayPapers.House.PalmHouse, 1), (QuayPapers.House.GrandHotel, 1), (QuayPapers.House.GrandHotel, 2),
            (QuayPapers.House.LakeInn, 2),
            (QuayPapers.House.GrandHotel, 0)];

    /// <summary>Numbers of the right ones.</summary>
    public static readonly int[] Right =
        [.. Enumerable.Range(0, Tickets.Length).Where(i => Tickets[i].House == QuayPapers.House.GrandHotel)];

    /// <summary>
    /// Must stay above Ground and Papers, whose initialisers ask this instance for their pictures.
    /// </summary>
    private static readonly WalletPanel View = new();
    public static Painting Ground { get; } = View.Background("wallet-panel");
    /// <summary>Closed, open, and the right ones where they are kept.</summary>
    public static (Painting[] Closed, Painting[] Open, Painting[] Kept) Papers { get; } =
    (
        [View.Part("wallet-rolled-0"),
         View.Part("wallet-rolled-1"),
         View.Part("wallet-rolled-2"),
         View.Part("wallet-rolled-3"),
         View.Part("wallet-rolled-4")],
        [View.Part("wallet-ticket-0"),
         View.Part("wallet-ticket-1"),
         View.Part("wallet-ticket-2"),
         View.Part("wallet-ticket-3"),
         View.Part("wallet-ticket-4")],
        [View.Part("wallet-kept-0"),
         View.Part("wallet-kept-1"),
         View.Part("wallet-kept-2")]
    );

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Cover(p, Material.Leather.Of(new(134, 48, 52))));
        for (var i = 0; i < Tickets.Length; i++)
        {
            // The open ticket, the rolled one and the kept one are made from the same entry, so
            // house and signature agree in all the pictures of one number.
            var (at, (house, signature)) = (Top(i, Tickets.Length), Tickets[i]);
            s.Apart($"wallet-ticket-{i}",
                p => p.Put(QuayPapers.Ticket(house, signature), at.X, at.Y + 176, 344, Footing.Lying));
            s.Apart($"wallet-rolled-{i}",
                p => p.Put(QuayPapers.Rolled with { Turn = i % 2 * 10 - 5 }, at.X, at.Y - 19, 149, Footing.Lying));
            // IndexOf gives -1 for a wrong ticket, and then no kept picture is made. Ticket 4 is
            // at index 2 in Right and so becomes wallet-kept-2.
            if (Array.IndexOf(Right, i) is var place and >= 0)
                s.Apart($"wallet-kept-{place}",
                    p => p.Put(QuayPapers.Ticket(house, signature), Place(place).MidX, Place(place).Bottom - 4,
                        282, Footing.Lying));
        }
    }
}

/// <summary>The folder: three bills for room 48, and one for soup.</summary>
internal sealed class FolderPanel : PaperPanel
{
    /// <summary>
    /// Being constants, these are ready before Right is worked out: 0 to 3 without 1 gives 0, 2, 3.
    /// A change in Count also needs the name lists in Papers and the scene's actions changed.
    /// </summary>
    private const int Count = 4, Soup = 1;

    /// <summary>Numbers of the right ones.</summary>
    public static readonly int[] Right = [.. Enumerable.Range(0, Count).Where(i => i != Soup)];

    private static readonly FolderPanel View = new();
    public static Painting Ground { get; } = View.Background("folder-panel");
    /// <summary>Closed, open, and the right ones where they are kept.</summary>
    public static (Painting[] Closed, Painting[] Open, Painting[] Kept) Papers { get; } =
    (
        [View.Part("folder-folded-0"),
         View.Part("folder-folded-1"),
         View.Part("folder-folded-2"),
         View.Part("folder-folded-3")],
        [View.Part("folder-bill-0"),
         View.Part("folder-bill-1"),
         View.Part("folder-bill-2"),
         View.Part("folder-bill-3")],
        [View.Part("folder-kept-0"),
         View.Part("folder-kept-1"),
         View.Part("folder-kept-2")]
    );

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Cover(p, new(new(204, 156, 88), Grain.Paper)));
        for (var i = 0; i < Count; i++)
        {
            // Any number but Soup gets the hotel's bill, the same test that fills Right, so
            // picture and answer cannot drift apart.
            var (at, isHotel) = (Top(i, Count), i != Soup);
            s.Apart($"folder-bill-{i}", p => p.Put(QuayPapers.Bill(isHotel), at.X, at.Y + 180, 360, Footing.Lying));
            s.Apart($"folder-folded-{i}",
                p => p.Put(QuayPapers.Folded with { Turn = i % 2 * 8 - 4 }, at.X, at.Y + 90, 180, Footing.Lying));
            // Turns the paper's number into its place: bill 3 is at index 2 in Right and is kept
            // in the third place, while the soup bill gives -1 and is left out.
            if (Array.IndexOf(Right, i) is var place and >= 0)
                s.Apart($"folder-kept-{place}",
                    p => p.Put(QuayPapers.Bill(isHotel), Place(place).MidX, Place(place).Bottom - 4, 282, Footing.Lying));
        }
    }
}

using BrindleCove.Content.Kit;
using SkiaSharp;

namespace BrindleCove.Content.Pell1.Level03;

/// <summary>Papers in rows above, and below three places under a crown that want the right ones.</summary>
internal abstract class PaperPanel : ItemPanel
{
    public const int Wanted = 3;

    protected static void Cover(Painter p, Material cover)
    {
        var r = new SKRect(190, 480, 1070, 830);
        p.Form(r, cover, 26);
        p.Sink(r.Shrink(14), 4, 18);
        for (var i = 0; i < Wanted; i++)
        {
            var place = Place(i);
            p.Fill(place, new SKColor(30, 16, 30).Fade(0.5f), 10);
            p.Hollow(place, 16, 10);
            p.Engrave("game-icons:crown", place.MidX, place.MidY, 96, Material.Brass.Color.Lit(-0.1f), 0, 2);
        }
    }

    /// <summary>Where a right paper goes.</summary>
    protected static SKRect Place(int number) => Paths.Rect(236 + number * 276, 510, 236, 290);

    protected static SKPoint Top(int number, int count) => new(630 + (number - (count - 1) / 2f) * (1140f / count), 240);
}

/// <summary>The ticket wallet: five tickets, three of them for the Grand Hotel.</summary>
internal sealed class WalletPanel : PaperPanel
{
    /// <summary>House, crown and signature of each ticket.</summary>
    private static readonly (string House, bool HasCrown, int Signature)[] Tickets =
        [("greenhouse", false, 1), ("family-house", true, 1), ("family-house", true, 2), ("elephant", false, 2), ("family-house", true, 0)];

    /// <summary>Numbers of the right ones.</summary>
    public static readonly int[] Right = [.. Enumerable.Range(0, Tickets.Length).Where(i => Tickets[i].HasCrown)];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Cover(p, Material.Leather.Of(new(134, 48, 52))));
        for (var i = 0; i < Tickets.Length; i++)
        {
            var (at, (house, hasCrown, signature)) = (Top(i, Tickets.Length), Tickets[i]);
            s.Apart($"wallet-ticket-{i}", p => p.Put(QuayPapers.Ticket(house, hasCrown, signature), at.X, at.Y + 190, 380, Footing.Lying));
            s.Apart($"wallet-rolled-{i}", p => p.Put(QuayPapers.Rolled with { Turn = i % 2 * 10 - 5 }, at.X, at.Y + 150, 300, Footing.Lying));
            if (Array.IndexOf(Right, i) is var place and >= 0)
                s.Apart($"wallet-kept-{place}", p => p.Put(QuayPapers.Ticket(house, hasCrown, signature), Place(place).MidX, Place(place).Bottom - 4, 282, Footing.Lying));
        }
    }
}

/// <summary>The folder: three bills for room 48, and one for soup.</summary>
internal sealed class FolderPanel : PaperPanel
{
    private const int Count = 4, Soup = 1;

    /// <summary>Numbers of the right ones.</summary>
    public static readonly int[] Right = [.. Enumerable.Range(0, Count).Where(i => i != Soup)];

    protected override void Arrange(Scenery s)
    {
        s.OnBack(p => Cover(p, new(new(204, 156, 88), Grain.Paper)));
        for (var i = 0; i < Count; i++)
        {
            var (at, isHotel) = (Top(i, Count), i != Soup);
            s.Apart($"folder-bill-{i}", p => p.Put(QuayPapers.Bill(isHotel), at.X, at.Y + 180, 360, Footing.Lying));
            s.Apart($"folder-folded-{i}", p => p.Put(QuayPapers.Folded with { Turn = i % 2 * 8 - 4 }, at.X, at.Y + 90, 180, Footing.Lying));
            if (Array.IndexOf(Right, i) is var place and >= 0)
                s.Apart($"folder-kept-{place}", p => p.Put(QuayPapers.Bill(isHotel), Place(place).MidX, Place(place).Bottom - 4, 282, Footing.Lying));
        }
    }
}

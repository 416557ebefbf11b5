/*
 * Paints the turning tin, the light on its lid and the pieces that fall inside it. The board is
 * built from the outside in: brass ring, dark plate with flowers and rivets, then the square box
 * over them. Sweet and Nut draw outlines given around zero and move them to the middle of a
 * picture of Colors.Size. The scene relies on Inside for the playing width and on the order of
 * Pieces for the colour codes.
 */
using BrindleCove.Content.Kit;
using BrindleCove.Content.Toys.Kit;
using Pell.ExtraPuzzle_2;
using SkiaSharp;

namespace BrindleCove.Content.Toys.SweetTin;

/// <summary>Mum's tin of boiled sweets.</summary>
internal static class TinPaintings
{
    /// <summary>Of the ring, and of the tin inside it.</summary>
    public const int Ring = 872, Inside = 566;

    /// <summary>
    /// Free margin around the ring, so that its shadow isn't cut off at the edge of the picture.
    /// </summary>
    private const int Room = 20;
    private const float Middle = Colors.Size / 2;

    /// <summary>
    /// Stands above Board because static members are set in the order of the text, and painting the
    /// board needs it.
    /// </summary>
    private static readonly Material Tin = new(new(62, 112, 176), Grain.Metal, 0.5f, 0.3f, 0.4f);

    /// <summary>A square tin in a ring of brass.</summary>
    public static Painting Board { get; } = Cutout.Of("sweet-tin", Ring + 2 * Room, Ring + 2 * Room, p =>
    {
        // 20 + 436 = 456, half of the picture's width of 912.
        const float middle = Room + Ring / 2f;
        using (var ring = Paths.Circle(middle, middle, Ring / 2f))
        {
            p.Shadow(ring, 10, 0.6f);
            p.Shape(ring, Material.Brass.Lit(-0.08f));
            p.Raise(ring, 7);
        }
        using (var plate = Paths.Circle(middle, middle, Ring / 2f - 26))
        {
            p.Shape(plate, Tin.Lit(-0.3f));
            p.Hollow(plate, 12);
            // Three flowers on each of the four sides. The middle one lies 345 from the centre;
            // the outer two sit 26 lower, about 352 away, and so follow the ring. That keeps them
            // between the box's edge at 299 and the plate's at 410.
            using (p.Inside(plate))
                for (var i = 0; i < 4; i++)
                    using (p.At(middle, middle, i * 90))
                        for (var flower = -1; flower <= 1; flower++)
                            p.Print("game-icons:daisy", flower * 150, -Inside / 2f - 62 + MathF.Abs(flower) * 26, flower == 0 ? 66 : 40, new(226, 214, 170));
        }
        for (var i = 0; i < 24; i++)
        {
            // Starts at the top and goes round in steps of 15 degrees. A radius of 423 is the
            // middle of the brass band from 410 to 436.
            var (sin, cos) = MathF.SinCos(i * MathF.Tau / 24);
            p.Rivet(middle + sin * (Ring / 2f - 13), middle - cos * (Ring / 2f - 13), 5, Material.Brass.Lit(-0.25f));
        }
        // The box is 598 wide, 16 more than the inside on each side. Its rounded corners reach
        // about 413 from the centre, just short of the rivets, which begin at 418.
        var box = SKRect.Create(middle - Inside / 2f - 16, middle - Inside / 2f - 16, Inside + 32, Inside + 32);
        p.Shadow(box, 10, 0.6f, 24);
        p.Shape(box, Tin, 24);
        p.Raise(box, 6, 24);
        // Changes the same rectangle in place, so the rim has to be drawn before. What is left is
        // 570 wide, 2 more than Inside on each side.
        box.Inflate(-14, -14);
        p.Shape(box, new Material(new(238, 232, 214), Grain.Paper, 0.6f, 0.6f), 14);
        p.Hollow(box, 18, 1, 14);
    }, brightness: 0.96f);

    /// <summary>The lid: light that stays where it is while the tin turns.</summary>
    public static Painting Glass { get; } = Cutout.Of("tin-glass", Inside, Inside, p =>
    {
        // Two slanted bands, a wide and a narrow one. Their points are shares of Inside, so they
        // grow with the tin.
        using var shine = Paths.Parse($"M40 {Inside * 0.5f}L{Inside * 0.5f} 40L{Inside * 0.68f} 40L40 {Inside * 0.68f}ZM40 {Inside * 0.76f}L{Inside * 0.76f} 40L{Inside * 0.8f} 40L40 {Inside * 0.8f}Z");
        p.Fill(shine, SKColors.White.Fade(0.13f));
    }, brightness: 1);

    /// <summary>First the nut, then the sweets, each with a colour, a sign and an outline of its own.</summary>
    public static IReadOnlyList<Painting> Pieces { get; } =
    [
        Nut(),
        Sweet(ToySign.Sun, "M0 -58A58 58 0 1 1 -0.1 -58Z"),
        Sweet(ToySign.Wave, "M-42 -56L42 -56Q56 -56 56 -42L56 42Q56 56 42 56L-42 56Q-56 56 -56 42L-56 -42Q-56 -56 -42 -56Z"),
        Sweet(ToySign.Leaf, "M0 -64C14 -36 54 -16 54 18C54 44 30 60 0 60C-30 60 -54 44 -54 18C-54 -16 -14 -36 0 -64Z"),
        Sweet(ToySign.Anchor, "M0 -64L19 -28L60 -22L30 8L38 52L0 34L-38 52L-30 8L-60 -22L-19 -28Z"),
        Sweet(ToySign.Star, "M-30 -60L30 -60Q42 -60 42 -48L42 48Q42 60 30 60L-30 60Q-42 60 -42 48L-42 -48Q-42 -60 -30 -60Z"),
    ];

    private static Painting Sweet(ToySign sign, string outline) => Cutout.Of($"sweet-{sign.Name}", (int)Colors.Size, (int)Colors.Size, p =>
    {
        using var whole = Paths.Parse(outline, Middle, Middle);
        p.Shadow(whole, 6, 0.5f);
        p.Shape(whole, new Material(sign.Colour, Grain.None, Gloss: 0.7f));
        p.Raise(whole, 9);
        p.Cut(sign, Middle, Middle + 4, 62);
        // The clip keeps the soft spot of light within the sweet's outline.
        using (p.Inside(whole))
        using (var shine = Paths.Oval(SKRect.Create(Middle - 40, Middle - 50, 44, 22)))
            p.SoftFill(shine, SKColors.White.Fade(0.75f), 5);
    }, brightness: 1);

    private static Painting Nut() => Cutout.Of("hazelnut", (int)Colors.Size, (int)Colors.Size, p =>
    {
        using var shell = Paths.Parse("M0 -62C26 -44 54 -28 54 6C54 36 30 54 0 54C-30 54 -54 36 -54 6C-54 -28 -26 -44 0 -62Z", Middle, Middle);
        p.Shadow(shell, 6, 0.5f);
        p.Shape(shell, new Material(new(156, 92, 48), Grain.Wood, 0.7f, 0.5f, 0.2f), upright: true);
        // The oval reaches 72 below the middle but the shell only 54, so the clip gives the foot
        // the shell's lower edge. The raised rim comes afterwards and covers both.
        using (p.Inside(shell))
        using (var foot = Paths.Oval(SKRect.Create(Middle - 46, Middle + 22, 92, 50)))
            p.Shape(foot, new Material(new(212, 172, 116), Grain.Stone, 0.7f));
        p.Raise(shell, 11);
    }, brightness: 1);
}

/*
 * Gives the plate of a wheel lock its outer shape and the shape its floor and gold lines follow.
 * KeypadPaintings.Plate asks for both, insets them and disposes of them, so each call has to
 * return a path of its own. Wheels and button are placed from Plain whatever the body.
 */
using SkiaSharp;

namespace BrindleCove.Content.Kit;

/// <summary>What the plate of a lock with wheels is cut like.</summary>
public enum KeypadBody
{
    /// <summary>
    /// A value without an arm in Outline gets the plain box.
    /// </summary>
    Plain, Arch, Round, Corners, Ticket, Barrel, House, Scallops, Pot, Crest
}

internal static class KeypadBodies
{
    /// <summary>
    /// Its middle, 630, 422, is the origin of the other shapes. Plate also looks for its screws
    /// from these corners inwards, in 60 steps of 4, and throws if a body's rim holds none of those
    /// places.
    /// </summary>
    public static readonly SKRect Plain = Paths.Rect(106, 92, 1048, 660);

    /// <summary>Its outline in a close-up.</summary>
    public static SKPath Outline(this KeypadBody body) => body switch
    {
        KeypadBody.Arch => Around("M0 -396C240 -396 430 -356 528 -268L528 316L0 316Z"),
        KeypadBody.Round => Around("M0 -326L380 -326A166 166 0 0 1 546 -160L546 160A166 166 0 0 1 380 326L0 326Z"),
        KeypadBody.Corners => Around("M0 -326L446 -326L550 -222L550 222L446 326L0 326Z"),
        KeypadBody.Ticket => Around("M0 -326L486 -326A66 66 0 0 0 552 -260L552 -60A60 60 0 0 0 552 60L552 260A66 66 0 0 0 486 326L0 326Z"),
        KeypadBody.Barrel => Around("M0 -322L496 -322C588 -120 588 120 496 322L0 322Z"),
        KeypadBody.House => Around("M0 -402L572 -262L572 -226L526 -226L526 318L0 318Z"),
        KeypadBody.Scallops => Around("M0 -322Q57 -370 114 -322Q171 -370 228 -322Q285 -370 342 -322Q399 -370 456 -322Q556 -346 536 -246Q584 -205 536 -164Q584 -123 536 -82Q584 -41 536 0Q584 41 536 82Q584 123 536 164Q584 205 536 246Q556 346 456 322Q399 370 342 322Q285 370 228 322Q171 370 114 322Q57 370 0 322Z"),
        KeypadBody.Pot => Around("M0 -384Q64 -384 64 -322L540 -322L540 -270L520 -270L520 -120L560 -120Q608 -120 608 -70L608 -30Q608 20 560 20L520 20L520 190Q520 322 400 322L0 322Z"),
        KeypadBody.Crest => Around("M0 -394C110 -394 130 -322 250 -322L470 -322Q478 -268 540 -262L540 262Q478 268 470 322L250 322L0 322Z"),
        _ => Paths.Box(Plain),
    };

    /// <summary>What its floor follows: not every wave and every handle.</summary>
    public static SKPath Hollow(this KeypadBody body) => body switch
    {
        KeypadBody.Scallops => Around("M0 -322L486 -322Q536 -322 536 -272L536 272Q536 322 486 322L0 322Z"),
        KeypadBody.Pot => Around("M0 -322L520 -322L520 190Q520 322 400 322L0 322Z"),
        _ => body.Outline(),
    };

    /// <summary>
    /// The half starts and ends at x = 0; a point at 550 lands at 1180 and, mirrored, at 80.
    /// </summary>
    private static SKPath Around(string rightHalf) => Paths.Mirrored(rightHalf, Plain.MidX, Plain.MidY);
}

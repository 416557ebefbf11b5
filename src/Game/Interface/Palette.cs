/*
 * Keeps the shared colours in read-only fields, so a change to one value reaches every painter
 * that names it. Within a family a higher number means a darker shade. Lit derives further shades
 * by mixing in white or black, to which it first gives the colour's own opacity, so that a
 * translucent colour isn't mixed with an opaque one.
 */
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>The colours of the interface. Colour never speaks alone: add a tick, a lock or a number.</summary>
public static class Palette
{
    /// <summary>
    /// Tints both the backdrop of pop-ups and the fade between pages, so a new value alters both.
    /// </summary>
    public static readonly Colour Night900 = Colour.Hex("#0D0F24");
    public static readonly Colour Night800 = Colour.Hex("#171A38");
    public static readonly Colour Night700 = Colour.Hex("#232850");
    public static readonly Colour Night600 = Colour.Hex("#343B6C");
    public static readonly Colour Moon = Colour.Hex("#AFC0F2");

    public static readonly Colour Walnut900 = Colour.Hex("#24140F");
    public static readonly Colour Walnut700 = Colour.Hex("#462A1D");
    public static readonly Colour Walnut500 = Colour.Hex("#6B442D");
    public static readonly Colour Walnut300 = Colour.Hex("#9A6C42");

    public static readonly Colour Brass700 = Colour.Hex("#7A5222");
    public static readonly Colour Brass500 = Colour.Hex("#C79345");
    public static readonly Colour Brass300 = Colour.Hex("#EFCB82");
    public static readonly Colour Brass100 = Colour.Hex("#FFF1CC");

    /// <summary>
    /// The pointer's glove runs from this tone to Paper300 and parts its fingers with Paper500, so
    /// the three need to stay distinct.
    /// </summary>
    public static readonly Colour Paper100 = Colour.Hex("#F7EACB");
    public static readonly Colour Paper300 = Colour.Hex("#E6CF9F");
    public static readonly Colour Paper500 = Colour.Hex("#BF9D68");
    public static readonly Colour Ink = Colour.Hex("#2B1A13");
    public static readonly Colour SoftInk = Colour.Hex("#5E4532");

    public static readonly Colour Claret = Colour.Hex("#A33445");
    public static readonly Colour Sage = Colour.Hex("#7FA865");
    public static readonly Colour Ember = Colour.Hex("#FFB35C");

    /// <summary>Lighter, or darker for a negative share.</summary>
    public static Colour Lit(this Colour colour, float share) =>
        Colour.Blend(colour, (share > 0 ? Colour.White : Colour.Black).WithOpacity(colour.A), Math.Abs(share));
}

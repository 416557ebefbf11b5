namespace BrindleCove.Content.Kit;

/// <summary>What wallpapers and rugs repeat: outlines, each about 68 high around its middle.</summary>
public static class Prints
{
    public const string Lily =
        "M0 -34C20 -20 24 2 0 34C-24 2 -20 -20 0 -34ZM0 -20C8 -10 10 0 0 14C-10 0 -8 -10 0 -20ZM-6 22C-22 26 -34 14 -32 -4C-24 0 -14 8 -6 22Z" +
        "M6 22C22 26 34 14 32 -4C24 0 14 8 6 22ZM-20 -26A4 4 0 1 1 -20.1 -26ZM20 -26A4 4 0 1 1 20.1 -26Z";

    public const string Star = "M0 -40L9 -9L40 0L9 9L0 40L-9 9L-40 0L-9 -9ZM0 -62L5 -52L0 -42L-5 -52ZM0 62L5 52L0 42L-5 52Z";

    public const string Shell = "M-8 32L-11 22C-34 8 -38 -16 -22 -27C-12 -36 12 -36 22 -27C38 -16 34 8 11 22L8 32Z" +
        "M-4 16L-24 -14L-18 -20ZM-2 14L-9 -25L-2 -27ZM2 14L2 -27L9 -25ZM4 16L18 -20L24 -14Z";

    public const string Fish = "M-32 0C-18 -20 8 -20 20 -2L34 -15C30 -5 30 5 34 15L20 2C8 20 -18 20 -32 0ZM-18 -4A3.4 3.4 0 1 1 -18.1 -4Z" +
        "M-4 -10C3 -4 3 4 -4 10C-1 4 -1 -4 -4 -10ZM5 -8C10 -3 10 3 5 8C7 3 7 -3 5 -8Z";

    public const string Sun = "M0 -15A15 15 0 1 1 -0.1 -15ZM0 -8A8 8 0 1 1 -0.1 -8ZM-5 -19L0 -35L5 -19ZM-5 19L0 35L5 19ZM-19 -5L-35 0L-19 5ZM19 -5L35 0L19 5Z" +
        "M10 -18L25 -25L18 -10ZM18 10L25 25L10 18ZM-10 18L-25 25L-18 10ZM-18 -10L-25 -25L-10 -18Z";

    public const string Pineapple = "M0 34C-19 34 -22 12 -14 0C-9 -7 9 -7 14 0C22 12 19 34 0 34ZM0 4L5 10L0 16L-5 10ZM-9 12L-4 18L-9 24L-14 18ZM9 12L14 18L9 24L4 18ZM0 20L5 26L0 32L-5 26Z" +
        "M0 -7C-12 -10 -20 -18 -19 -26C-11 -25 -7 -22 -5 -18C-6 -26 -4 -32 0 -36C4 -32 6 -26 5 -18C7 -22 11 -25 19 -26C20 -18 12 -10 0 -7Z";
}

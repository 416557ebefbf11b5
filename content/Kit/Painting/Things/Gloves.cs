namespace BrindleCove.Content.Kit;

/// <summary>The outline of the hand that belongs in a glove.</summary>
public static class Gloves
{
    /// <summary>A right hand, fingers up, 100 wide and 200 high; its wrist is at the origin.</summary>
    public const string Hand =
        "M-30 0L-33 -62C-44 -80 -62 -96 -66 -112C-66 -124 -52 -124 -44 -112L-32 -98L-35 -162C-35 -176 -19 -178 -18 -164L-14 -118L-13 -182C-12 -196 4 -196 5 -182L6 -118" +
        "L14 -172C17 -186 32 -183 31 -169L25 -112L37 -146C42 -158 56 -153 53 -140L38 -84C36 -70 34 -62 32 -54L32 0Z";
}

using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level12;

internal static class LibraryCast
{
    /// <summary>A collar like an open book, a pencil in each side of her bun. She answers what she is asked.</summary>
    public static readonly Silhouette MissQuill = new(new(112, 214, 152), Silhouette.Woman,
        "M49 98C42 58 64 28 100 28C130 27 146 50 145 80C136 66 128 62 116 62C108 80 96 92 82 98C78 112 72 122 64 128"
        + "C52 118 50 110 49 98Z",
        "M62 40C40 34 38 6 56 -6C76 -18 102 -6 102 14C102 30 86 44 62 40Z",
        "M26 34L20 26L112 -26L124 -28L116 -18Z",
        "M24 -18L30 -26L122 24L128 34L116 32Z")
    {
        Body = Puppets.MissQuill,
        Accent = ("M22 196C40 166 70 156 98 168C114 154 138 156 152 168L176 206C150 186 122 184 104 198C80 184 48 186 22 206Z",
            new(240, 230, 206)),
    };
}

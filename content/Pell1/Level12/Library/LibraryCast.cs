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

    /// <summary>He has a question, and a tuft of hair that nobody can comb.</summary>
    public static readonly Silhouette Boy = new(new(255, 214, 140),
        "C143 82 143 86 141 89C144 94 149 99 151 103C152 107 147 109 142 109.5C143 113 146 115 148 117.5"
        + "C149 121 146 122.5 143 123C147 125 147 128 144 130C143 133 144 136 144 139C144 147 138 152 130 153"
        + "C124 155 118 156 114 156",
        "M46 104C38 66 58 30 98 28C128 26 148 46 146 74C132 64 118 66 108 62C100 74 88 80 82 90C80 104 78 116 70 126"
        + "C58 122 50 114 46 104Z",
        "M74 36C70 22 60 16 50 16C64 6 82 12 88 24C92 12 104 6 116 10C104 16 102 24 102 34Z");

    /// <summary>Her outline against a lit window, from head to foot; the sill hides most of it.</summary>
    public static void AgainstTheLight(Painter p, float x, float foot, float height)
    {
        p.Waiting(MissQuill, x, foot, height, _ => { });
        using var place = p.At(x, foot - height, 0, height / 890);
        using (var skirt = Paths.Parse("M4 440L160 440C182 560 196 680 204 790C140 812 30 812 -34 790C-28 680 -16 560 4 440Z"))
        {
            p.Blend(skirt, new(0, 440), new(0, 800), new(51, 54, 82), new(40, 40, 70));
            p.Shining(skirt, 0.7f);
        }
        using var collar = Paths.Parse(MissQuill.Accent!.Value.Outline);
        p.Fill(collar, MissQuill.Accent.Value.Color);
        p.Line(96, 172, 102, 196, new(120, 100, 96), 3);
        p.Shining(collar, 0.8f);
    }
}

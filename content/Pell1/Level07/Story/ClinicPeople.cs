using BrindleCove.Content.Kit;

namespace BrindleCove.Content.Pell1.Level07;

/// <summary>Who speaks in the clinic only.</summary>
internal static class ClinicPeople
{
    /// <summary>Nine years old, and a cook's hat much too big.</summary>
    public static readonly Silhouette Pim = new(new(250, 214, 128), Silhouette.Woman,
        "M42 74C6 56 2 6 40 -2C52 -40 128 -46 146 -10C186 -14 196 40 158 62L150 84C118 74 76 76 46 92Z",
        "M50 90C46 108 50 126 62 138C72 132 76 112 74 90Z")
    {
        Body = Puppets.Pim,
        Accent = ("M48 152C68 164 100 168 124 160L130 178C100 186 66 182 42 170Z", new(226, 178, 84)),
        Lines = "M48 82C78 68 118 66 148 74",
        Size = 0.8f,
    };

    /// <summary>A round grille in turquoise light. Somebody is very polite behind it.</summary>
    public static readonly Silhouette Loudspeaker = new(new(96, 218, 214), "",
        "M100 30A86 86 0 1 1 99.9 30Z", "M76 196L124 196L134 260L66 260Z")
    {
        Lines = "M100 50A66 66 0 1 1 99.9 50M60 92L140 92M48 116L152 116M60 140L140 140M100 66L100 166M76 74L76 158"
        + "M124 74L124 158",
    };
}

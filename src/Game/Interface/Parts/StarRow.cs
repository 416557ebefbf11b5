/*
 * Lights the first stars of a row, either at once through Won or one after another through Land,
 * whose routine ends by setting Won to the same count.
 */
using BrindleCove.Engine;

namespace BrindleCove.Game.Interface;

/// <summary>Stars of which some are won.</summary>
public sealed class StarRow : Component
{
    private static readonly string[] bells = [Sounds.Star1, Sounds.Star2, Sounds.Star3];

    public List<Skin> Stars { get; set; } = [];

    public int Won
    {
        get;
        set
        {
            field = value;
            for (var i = 0; i < Stars.Count; i++)
                Stars[i].IsLit = i < value;
        }
    }

    /// <summary>Lets the won stars land one by one, each with its bell.</summary>
    public Routine Land(int won) => Run(Landing(won));

    /// <summary>
    /// Starts from a dark row, whatever was lit before. The count must not exceed Stars.Count,
    /// since Stars[i] is read without a check.
    /// </summary>
    private IEnumerator<Wait> Landing(int won)
    {
        Won = 0;
        for (var i = 0; i < won; i++)
        {
            var star = Stars[i];
            star.IsLit = true;
            // Beyond the third star the last bell repeats.
            Host.Sound(bells[Math.Min(i, bells.Length - 1)]);
            if (!Pace.IsCalm(Host))
            {
                star.Object.LocalScale = new(2);
                star.Object.ScaleTo(1, Pace.Star).With(Ease.OutBack).InRealTime();
            }
            star.Opacity = 0;
            star.FadeTo(1, Pace.Star / 2).InRealTime();
            yield return Wait.RealSeconds(Pace.Star);
        }
        Won = won;
    }
}

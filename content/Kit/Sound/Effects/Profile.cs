using BrindleCove.Content.Kit.Sound.Waves;

namespace BrindleCove.Content.Kit.Sound.Effects;

/// <summary>
/// What a listener must be able to recognise: the longest time to the peak and from there to 20 dB below it, in milliseconds,
/// and the range for the middle of the spectrum in hertz. A knock that rings or hisses is none.
/// </summary>
public sealed record Profile(double Attack, double Decay, double Lowest, double Highest)
{
    public static Profile Endless(double lowest, double highest) => new(double.MaxValue, double.MaxValue, lowest, highest);

    public IEnumerable<string> Problems(Wave heard)
    {
        var (attack, decay) = Measure.Times(heard);
        var middle = Measure.Middle(heard);
        if (attack > Attack)
            yield return $"peaks after {attack:0} ms instead of {Attack:0}";
        if (decay > Decay)
            yield return $"rings for {decay:0} ms instead of {Decay:0}";
        if (middle < Lowest || middle > Highest)
            yield return $"lies at {middle:0} Hz instead of {Lowest:0} to {Highest:0}";
    }
}

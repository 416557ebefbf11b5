/*
 * Stores chapter ratings as strings of digits by player and band, and averages them. Answer turns
 * a script's name into band 0, 1 or 2 for Submit, while Average works out band and digit from the
 * chapter, so both must agree on RatingValues.BandSize.
 */
using System.Globalization;
using Orvel_Kestrin;

namespace BrindleCove.Services;

/// <summary>What players think of the chapters. Each sends the stars of fifty chapters at a time, a digit for each.</summary>
internal sealed class RatingDesk(ServiceDatabase database)
{
    public const string Scripts = "/hollowmere/chapter_rating/";

    public Reply Answer(string script, Request request) => database.Run(sql => script switch
    {
        "submit_chapter_rating1_50" => Submit(sql, request, 0),
        "submit_chapter_rating51_100" => Submit(sql, request, 1),
        "submit_chapter_rating101_150" => Submit(sql, request, 2),
        "get_avg_chapter_rating" => Average(sql, request.Query["chapter_id"]),
        _ => Reply.Missing,
    });

    private static Reply Submit(Sql sql, Request request, int band)
    {
        var form = new Form(request.Body);
        var stars = form["ratings"];
        // A wrong length would shift or lack digits that Average picks by position.
        if (request.Player(sql) is not { } player || form["user_id"] != player
            || stars.Length != RatingValues.BandSize || !stars.All(digit => digit is >= '0' and <= '5'))
            return Reply.Forbidden;
        sql.Do($"insert or replace into ratings values ({player}, {band}, {stars})");
        return new("Successful");
    }

    private static Reply Average(Sql sql, string? text)
    {
        if (!int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out var chapter))
            return Reply.Missing;
        // With bands of fifty, chapter 0 is band 0, place 1, and chapter 73 is band 1, place 24,
        // as substr counts from 1.
        var (band, place) = (chapter / RatingValues.BandSize, chapter % RatingValues.BandSize + 1);
        // A 0 means not rated and is left out; with no ratings the average is null and reads 0.
        var average = sql.Value($"select avg(substr(stars, {place}, 1)) from ratings where band = {band} and substr(stars, {place}, 1) <> '0'");
        return new($$"""{"average":{{average ?? "0"}}}""");
    }
}

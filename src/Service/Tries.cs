namespace Kestova.Service;

/// <summary>Tries at a phone number's codes and at its password, whoever makes them. After some wrong ones each further one has to wait twice as long.</summary>
static class Tries
{
    public const string Code = "code", Password = "password";

    const int Free = 5, MostDoublings = 6, DayMinutes = 24 * 60;

    /// <summary>Counts a try before anybody looks whether it is right: a hundred at once are no more than one after the other.</summary>
    public static void Take(Db db, Fields fields, string phone, string secret)
    {
        // A clock that was put right may have left some in the future.
        db.Execute($"DELETE FROM tries WHERE last NOT BETWEEN {fields.Ticks(DayMinutes)} AND {fields.Soon}");
        var (count, last) = db.Rows($"SELECT count, last FROM tries WHERE phone = {phone} AND secret = {secret}", r => (r.GetInt32(0), r.GetInt64(1))).FirstOrDefault();
        if (count >= Free)
        {
            var wait = TimeSpan.FromMinutes(1 << Math.Min(count - Free, MostDoublings)) - TimeSpan.FromTicks(fields.Ticks() - last);
            if (wait > TimeSpan.Zero) throw Refusal.TooManyTries((int)Math.Ceiling(wait.TotalMinutes));
        }
        db.Execute($"INSERT INTO tries VALUES ({phone}, {secret}, 1, {fields.Ticks()}) ON CONFLICT DO UPDATE SET count = count + 1, last = excluded.last");
    }

    /// <summary>The right one came.</summary>
    public static void Forget(Db db, string phone, string secret) => db.Execute($"DELETE FROM tries WHERE phone = {phone} AND secret = {secret}");
}

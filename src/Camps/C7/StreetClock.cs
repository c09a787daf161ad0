namespace Kestova.Camps;

static class StreetClock
{
    /// <summary>Tells the hour where there is no wall: its post stands on the ground.</summary>
    public static Node OnAPost(int hour, float x, float y, float size) =>
        AsOne(Box(x, (y + Ground) / 2, 30, y - Ground, 10, "#5B6E91", "#3C4A66"), Clock(hour, 0, x, y, size));
}

namespace Kestova.Lessons;

/// <summary>Which pictures of a scene throw a shadow on the ground, should they stand there, and which shine by themselves.</summary>
public static class Grounding
{
    // In the sky, in the water, flat on the ground, or only a sign.
    static readonly HashSet<string> never = [.. """
        ☁️ 🌤️ ⛅ 🌥️ 🌦️ 🌧️ ⛈️ 🌩️ 🌨️ 🌪️ ☀️ 🌞 🌝 🌛 🌜 🌙 🌚 🌑 🌒 🌓 🌔 🌕 🌖 🌗 🌘 ⭐ 🌟 ✨ 💫 ☄️ 🌠 🌈 🪐 ❄️ 🎈 🪁 🎐 🎏 🏮 🎆 🎇 ⚡ 🔆
        🌍 🌎 🌏 Mercury Venus Earth Mars Jupiter Saturn Uranus Neptune
        🦋 🐝 🪰 🦟 🦇 🕊️ 🕸️ ✈️ 🛩️ 🛫 🛬 🚁 🛸 🪂 🪽 🪶
        🐟 🐠 🐡 🦈 🐬 🐳 🐋 🐙 🦑 🪼 ⛵ 🚤 🛶 ⛴️ 🚢 🛥️ 🏊 🏊‍♂️ 🏊‍♀️ 🌊 💧 💦 🫧 🪷 🛟
        ❓ ❔ ❗ ❕ ‼️ 💤 💭 💬 🗯️ 🗨️ ❤️ 🧡 💛 💚 💙 💜 🤎 🖤 🤍 💔 💕 💖 💗 💓 💘 💝 ✔️ ✅ ❌ ⭕ 🚫 💯 💢 💥 💨 🎵 🎶 🎼 ➕ ➖ 🟰 🔥 💡 🎉 🎊
        👍 👎 👋 👉 👈 👆 👇 ☝️ ✋ 🤚 🖐️ 👌 ✌️ 🤞 🙌 👏 🙏 💪 🦵 👣 🐾 👀 👁️ 👂 👃 👄 👅 ➡️ ⬅️ ⬆️ ⬇️ ↗️ ↘️ ↙️ ↖️ 🔄 🍃 🍂 🍁 🛣️ 🗺️
        puddle pond lake river path carpet rug crossing water smoke crumbs hail pollen waterfall valley
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(Bare)];

    // Lamps, screens, what stands in the sky, and signs.
    static readonly HashSet<string> shining = [.. """
        ☀️ 🌞 🌝 🌛 🌜 🌙 🌚 🌑 🌒 🌓 🌔 🌕 🌖 🌗 🌘 ⭐ 🌟 ✨ 💫 ☄️ 🌠 🌈 🏮 🎆 🎇 ⚡ 🔆 🔥 💡 🕯️ 🔦 🪔 🎃 🚨 🚦 🚥 📺 💻 🖥️ 📱 🌋
        ❓ ❔ ❗ ❕ ‼️ 💤 💭 💬 🗯️ 🗨️ ❤️ 🧡 💛 💚 💙 💜 🤎 🖤 🤍 💔 💕 💖 💗 💓 💘 💝 ✔️ ✅ ❌ ⭕ 🚫 💯 💢 💥 💨 🎵 🎶 🎼 ➕ ➖ 🟰 🎉 🎊 ➡️ ⬅️ ⬆️ ⬇️ ↗️ ↘️ ↙️ ↖️ 🔄
        star stars moon sun lamp lantern lanterns lights candle candles torch fire campfire flame flames spark sparks firework fireworks screen television neon lava glow
        """.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Select(Bare)];

    static string Bare(string emoji) => emoji.Replace("\uFE0F", "", StringComparison.Ordinal);

    internal static bool Hangs(string picture) => never.Contains(Bare(picture)) || Formed.IsFloating(picture);

    /// <summary>Hangs, flies or lies flat just above the ground, with everything on it: a large picture has no shadow below. Friends keep theirs under their feet, whatever they stand on.</summary>
    public static Node Floating(this Node thing) => thing.With(new GroundShadow { IsOff = true });

    /// <summary>Keeps its own colours at night, in the evening and in the rain, with everything on it.</summary>
    public static Node Shining(this Node thing) => thing.With(new Shining());

    internal static Node Arrange(Node scene)
    {
        if (scene.Below<Backdrop>() is not null)
        {
            Cast(scene);
            foreach (var picture in scene.AllBelow<Picture>().Where(p => (p.Sprite?.Name ?? "").Split(' ', '/').Any(word => shining.Contains(Bare(word)))).ToArray()) picture.Node.Shining();
        }
        Bathers.Undress(scene);
        return scene;
    }

    // What lies on a card, is seen through a window or belongs to somebody has no ground of its own.
    static void Cast(Node node)
    {
        if (node.Components.Any(c => c is GroundShadow or Mask or HoldsAnswers) || node.Name is "right" or "wrong" || node.Child("right")?.Get<Found>() is not null) return;
        if (node.Get<Actor>() is { } actor) node.Add(new GroundShadow { IsOff = actor.Floats });
        else if (node.Get<Picture>() is { } picture)
        {
            if (!picture.Stands && !Hangs(picture.Sprite?.Name ?? "")) node.Add(new GroundShadow());
        }
        else if (node.Get<Form>() is not null || node.Get<Shape>() is { } shape && (shape.Color.A > 0 || shape.Border > 0))
        {
            if (IsFurniture(node)) node.Add(new GroundShadow());
        }
        else
            foreach (var child in node.Children) Cast(child);
    }

    // Nothing to tap or to read.
    static bool IsFurniture(Node node) =>
        node.Get<Visual>() is Form { Color.A: 255 } or Shape { Color.A: 255, Shadow: 0, Lip: 0 } && node.Get<Button>() is null && node.Below<Label>() is null;
}

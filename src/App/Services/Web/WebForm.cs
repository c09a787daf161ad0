/*
 * Collects named texts and picture paths for one request and turns them into its body. Add and
 * With only record what is given; ToContent picks the encoding and reads the pictures, so a file
 * that vanished in between shows up there, as an UnreadableFileException. Enumerating yields the
 * texts alone, without the pictures.
 */
using System.Collections;
using System.Globalization;
using System.Net.Http.Headers;

namespace Kestova.App;

/// <summary>Named texts, and perhaps pictures, in the order in which they are sent.</summary>
public sealed class WebForm : IEnumerable<KeyValuePair<string, string>>
{
    readonly List<KeyValuePair<string, string>> fields = [];
    readonly List<(string Name, string Path)> files = [];

    public WebForm() { }

    /// <summary>Begins with who asks: the child, and the sign-in that it belongs to.</summary>
    public WebForm(string userid, string active_dev_id)
    {
        Add("userid", userid);
        Add("active_dev_id", active_dev_id);
    }

    public void Add(string name, string value) => fields.Add(new(name, value));

    /// <summary>
    /// The invariant culture keeps the sign and digits the same whatever language the device is set
    /// to.
    /// </summary>
    public void Add(string name, int value) => Add(name, value.ToString(CultureInfo.InvariantCulture));

    /// <summary>A picture file; it is read when the form is sent.</summary>
    public WebForm With(string name, params IEnumerable<string> paths)
    {
        // The paths are walked through here, once, and each becomes an entry of its own under the
        // same name.
        files.AddRange(paths.Select(p => (name, p)));
        return this;
    }

    public bool HasFiles => files.Count > 0;

    internal HttpContent ToContent()
    {
        // Without pictures the short url-encoded form is enough; file bytes need a multipart body,
        // where each text becomes a part, too.
        if (files.Count == 0) return new FormUrlEncodedContent(fields);
        var parts = new MultipartFormDataContent();
        // The quotes are put around the name by hand, because the library adds none to a plain
        // name.
        foreach (var (name, value) in fields) parts.Add(new StringContent(value), $"\"{name}\"");
        foreach (var (name, path) in files) parts.Add(Read(path), $"\"{name}\"", Path.GetFileName(path));
        return parts;
    }

    static ByteArrayContent Read(string path)
    {
        try
        {
            // The type comes from the extension alone, not from the bytes: "a.png" gives
            // image/png. A path without an extension leaves "image/", which the constructor
            // refuses with a FormatException, caught below.
            var type = new MediaTypeHeaderValue("image/" + Path.GetExtension(path).TrimStart('.'));
            return new ByteArrayContent(File.ReadAllBytes(path)) { Headers = { ContentType = type } };
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or FormatException or ArgumentException)
        {
            throw new UnreadableFileException();
        }
    }

    public IEnumerator<KeyValuePair<string, string>> GetEnumerator() => fields.GetEnumerator();

    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();
}

sealed class UnreadableFileException() : Exception("图片无法读取，请重新选择。");

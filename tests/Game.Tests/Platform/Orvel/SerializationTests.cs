using System.Numerics;
using System.Text;
using Brakkel.Engine;
using Modules.Orvel.Io.Base64;
using Modules.Orvel.Serialization;
using Modules.Orvel.Serialization.JsonConverters;

namespace Brakkel.Tests.Orvel;

public class SerializationTests
{
    public static TheoryData<object, string> Values => new()
    {
        { new Color(0.5f, 0.25f, 1), """{"a":1.0,"r":0.5,"g":0.25,"b":1.0}""" },
        { new Color32(255, 0, 51, 102), """{"a":0.4,"r":1.0,"g":0.0,"b":0.2}""" },
        { new Vector3(1, 2.5f, -3), """{"x":1.0,"y":2.5,"z":-3.0}""" },
    };

    [Theory, MemberData(nameof(Values))]
    public void Colours_and_vectors_read_back_equal(object value, string json)
    {
        var settings = JsonDataSerializerBase.CreateDefaultSettings();
        settings.Converters.Add(new VectorConverter());
        var serializer = new JsonDataSerializer(settings);
        Assert.Equal(json, serializer.Serialize(value));
        Assert.Equal(value, serializer.Deserialize(json, value.GetType()));
        Assert.Equal(Activator.CreateInstance(value.GetType()), serializer.Deserialize("null", value.GetType()));
        Assert.ThrowsAny<Newtonsoft.Json.JsonException>(() => serializer.Deserialize("{}", value.GetType()));
    }

    [Fact]
    public void Every_byte_of_a_colour_reads_back_equal()
    {
        var serializer = new BsonDataSerializer();
        var colors = Enumerable.Range(0, 256).Select(i => new Color32((byte)i, (byte)(255 - i), 0, (byte)i)).ToDictionary(c => $"{c.R}");
        Assert.Equal(colors, serializer.Deserialize(serializer.Serialize(colors), colors.GetType()));
    }

    public class Deck
    {
        public List<string> Cards = ["first", "second"];
    }

    [Fact]
    public void A_stored_list_takes_the_place_of_the_constructors()
    {
        foreach (IStringSerializer serializer in (IStringSerializer[])[new JsonDataSerializer(), new BsonDataSerializer()])
            Assert.Equal(["only"], ((Deck)serializer.Deserialize(serializer.Serialize(new Deck { Cards = ["only"] }), typeof(Deck))!).Cards);
    }

    static string Encode(params string[] pieces)
    {
        var memory = new MemoryStream();
        using (var stream = new Base64Stream(memory, Base64StreamMode.Encode))
            foreach (string piece in pieces)
            {
                stream.Write(Encoding.UTF8.GetBytes(piece));
                stream.Flush();
            }
        return Encoding.ASCII.GetString(memory.ToArray());
    }

    static string Decode(string text)
    {
        using var stream = new Base64Stream(new MemoryStream(Encoding.ASCII.GetBytes(text)), Base64StreamMode.Decode);
        return new StreamReader(stream).ReadToEnd();
    }

    [Theory]
    [InlineData("", "")]
    [InlineData("TQ==", "M")]
    [InlineData("TWE=", "Ma")]
    [InlineData("TWFu", "Ma", "n")]
    [InlineData("4oKsPz8/Pg==", "€", "?", "??>")]
    public void Base64_is_whole_after_each_flush_and_reads_back(string expected, params string[] pieces)
    {
        Assert.Equal(expected, Encode(pieces));
        Assert.Equal(string.Concat(pieces), Decode(expected));
    }

    [Theory]
    [InlineData("TWE", typeof(EndOfStreamException))]
    [InlineData("TW\nFu", typeof(FormatException))]
    public void Damaged_base64_is_refused(string text, Type error) => Assert.Throws(error, () => Decode(text));
}
